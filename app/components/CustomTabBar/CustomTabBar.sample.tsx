import { useState } from 'react';
import { type Route, TabView } from 'react-native-tab-view';
import { CustomText } from '#/components/CustomText/CustomText';
import { CustomTabBar } from './CustomTabBar';

const routes: Route[] = [
  { key: 'a', title: 'Overview' },
  { key: 'b', title: 'History' },
];

function Tabs() {
  const [index, setIndex] = useState(0);
  return (
    <TabView
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      renderScene={({ route }) => <CustomText>{route.title}</CustomText>}
      renderTabBar={(props) => <CustomTabBar {...props} />}
    />
  );
}

const samples = { Tabs };

export default samples;
