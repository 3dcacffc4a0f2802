/*
 * Builds the stack of article screens: the home list, the favorites, a single article and the page
 * on how articles are chosen. Shared options give the screens their header with an info icon that
 * leads to that last page, and each screen then adds its own title. Options set on a screen win
 * over the shared ones, which the last page uses to drop the icon that would lead to itself.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { Enums } from '@/common/Enums';
import type { ArticleRoutes } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { ImageIcon } from '@/components/icon/ImageIcon';
import { navigationOptions } from '@/components/navigation/navOptions';
import { DefaultText } from '@/components/text/DefaultText';
import { ArticlesHome } from '@/library/articles/ArticlesHome';
import { ArticleSummary } from '@/library/articles/ArticleSummary';
import { CurationInfo } from '@/library/articles/CurationInfo';
import { FavArticles } from '@/library/articles/FavArticles';
import { useStoreActions } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * Created once, outside the component: a new stack on each render would be a new component type,
 * and React would remount the screens and lose their place.
 */
const Stack = createNativeStackNavigator<ArticleRoutes>();

/** All that there is to read, with the way to what stands behind the choice of it. */
export function ArticleNavigation() {
  const setStatusBarStyle = useStoreActions(actions => actions.setStatusBarStyle);
  // Set on focus rather than on mount, since a screen that stays mounted would not set it again
  // when the user comes back.
  useOnFocus(() => setStatusBarStyle(false));

  // The title of an article comes from its `cat` parameter. A missing or unknown category leaves
  // just 'ARTICLES | ' with nothing after it.
  return (
    <Stack.Navigator
      screenOptions={({ route, navigation }) => ({
        ...navigationOptions(route, true, false),
        headerRight: () => (
          <View style={{ width: 60, alignItems: 'center' }}>
            <ImageIcon
              source={ImageIconFiles.INFO}
              size={20}
              onPress={() => navigation.navigate('CurationInfo')}
              accessibilityLabel="How articles are chosen"
            />
          </View>
        ),
      })}
    >
      <Stack.Screen name="ArticlesHome" component={ArticlesHome} options={{ title: 'ARTICLES ' }} />
      <Stack.Screen name="FavArticles" component={FavArticles} options={{ title: 'ARTICLES | FAVORITES' }} />
      <Stack.Screen
        name="ArticleSummary"
        component={ArticleSummary}
        options={({ route }) => ({
          title: `ARTICLES | ${Enums.ArticleCategory.CHOICES[route.params.cat ?? ''] ?? ''}`,
        })}
      />
      <Stack.Screen
        name="CurationInfo"
        component={CurationInfo}
        options={{ headerTitle: CurationTitle, headerRight: undefined }}
      />
    </Stack.Navigator>
  );
}

/**
 * A component in place of a title string, because the text needs two centred lines. It brings its
 * own header role for screen readers.
 */
function CurationTitle() {
  return (
    <DefaultText
      lines={2}
      type={FONT_TYPE.BOLD}
      size={FONT_SIZE.LARGE}
      color={Colors.themeGreen}
      style={{ textAlign: 'center' }}
      accessibilityRole="header"
    >
      {'HOW DOES RARERODUD\nCURATE ARTICLES?'}
    </DefaultText>
  );
}
