import type { UserListKind } from '@/store/userLists/userListKinds';

/** All in which the screens of the two lists differ. The `move` entries tell of the way to the other list. */
export const userListLooks = {
  favorites: {
    title: 'favorites.featuredUsers',
    hint: 'favorites.moveBlockLeft',
    empty: 'favorites.inYourNoFavoritesListYet',
    moveIcon: 'attention',
    moveLabel: 'blacklist.addUserBlacklist',
    removeTitle: 'favorites.removeFavorites',
    removeQuestion: 'favorites.doReallyWantDeleteUserFromFavList',
    removeButton: 'favorites.delete',
    removed: 'favorites.userRemoved',
    addTitle: 'favorites.addUserFavorites',
    keyboardBar: 'favoriteUserId',
  },
  blacklists: {
    title: 'blacklist.blackList',
    hint: 'blacklist.moveBlockLeft',
    empty: 'blacklist.noUsersYourBlacklist',
    moveIcon: 'star',
    moveLabel: 'favorites.addUserFavorites',
    removeTitle: 'blacklist.removeBlacklist',
    removeQuestion: 'blacklist.doReallyWantDeleteUserFromBlacklist',
    removeButton: 'blacklist.delete',
    removed: 'blacklist.userRemoved',
    addTitle: 'blacklist.addUserBlacklist',
    keyboardBar: 'blackUserId',
  },
} as const satisfies Record<UserListKind, object>;
