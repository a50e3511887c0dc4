/*
 * Shows a titled page of links taken from the route's params. Pressing a row opens its link in the
 * `WebViewer` screen.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { navigate } from '@/core/navigationService';
import type { RouteParams } from '@/core/routes';

import { Menu, menuStyles } from '../components/Menu';
import { MenuRow } from '../components/MenuRow';

export function InformationDetailScreen() {
  const { params } = useRoute<RouteProp<RouteParams, 'InformationDetail'>>();
  return <InformationDetail {...params} />;
}

/**
 * Params are optional: spreading undefined passes no props, so the list falls back to empty and
 * only the header shows. The link is the row's key and must be unique within a list.
 */
const InformationDetail = ({ title, list = [] }: Partial<RouteParams['InformationDetail']>) => (
  <View style={menuStyles.screen}>
    <HeaderContainer isBack title={title} />
    <Menu>
      {list.map((page) => (
        <MenuRow
          key={page.link}
          title={page.title}
          rightIconName="link"
          onPress={() => navigate('WebViewer', { url: page.link })}
        />
      ))}
    </Menu>
  </View>
);
