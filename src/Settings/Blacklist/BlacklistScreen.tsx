/*
 * Shows the shared user list container for the `blacklists` kind.
 */
import { UserListContainer } from '../UserList/UserListContainer';

export const BlacklistScreen = () => <UserListContainer kind="blacklists" />;
