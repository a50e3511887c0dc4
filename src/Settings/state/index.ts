export type { Requisite, UserListEntry } from './records';
export {
  addBlackUser,
  addFavUser,
  deleteBlackUser,
  deleteFavUser,
  getBlackUsers,
  getFavUsers,
} from './userLists/userListActions';
