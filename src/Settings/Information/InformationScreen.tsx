import { View } from 'react-native';

import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { webSite } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { navigate } from '@/core/navigationService';

import { Menu, menuStyles } from '../components/Menu';
import { MenuRow } from '../components/MenuRow';
import { informationGroups } from './informationGroups';

export const InformationScreen = () => <Information />;

function Information() {
  const t = useTranslate();

  const open = ({ title, pages }: (typeof informationGroups)[number]) =>
    navigate('InformationDetail', {
      title: t(title),
      list: pages.map(([key, path]) => ({ title: t(key), link: webSite + path })),
    });

  return (
    <View style={menuStyles.screen}>
      <HeaderContainer isBack title={t('settings.informationPages')} />
      <Menu>
        {informationGroups.map((group) => (
          <MenuRow key={group.title} iconName={group.iconName} title={t(group.title)} onPress={() => open(group)} />
        ))}
      </Menu>
    </View>
  );
}
