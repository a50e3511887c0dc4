/*
 * Shows the shared user list container for the `favorites` kind.
 */
import { UserListContainer } from '../UserList/UserListContainer';

export const FavoritesScreen = () => <UserListContainer kind="favorites" />;
