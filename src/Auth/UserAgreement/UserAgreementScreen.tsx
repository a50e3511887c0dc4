import { StyleSheet, View } from 'react-native';

import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { Colors } from '@/components/theme/Colors';
import { navigate } from '@/core/navigationService';

import { UserAgreement } from './UserAgreement';

export const UserAgreementScreen = () => (
  <View style={styles.screen}>
    <HeaderContainer isBack title="Пользовательское соглашение" goBack={() => navigate('Auth', { signUp: true })} />
    <UserAgreement />
  </View>
);

const styles = StyleSheet.create({
  // A document keeps its paper and ink in the dark theme too.
  screen: { flex: 1, backgroundColor: Colors.WHITE },
});
