/*
 * Asks whether the parent wants to add another child, and sends them on according to how far they
 * have come. The store tells whether the home has been seen, how many children there are and
 * whether a personalisation is under way; from these comes hasHome, which sets both the button's
 * text and its way on. The resume point is kept before the personalisation opens, so that closing
 * the app doesn't lose the place.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { ImagesFile } from '@/assets/Images';
import { navigateToHome } from '@/common/NavigationShortcuts';
import type { Navigation } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { Touchable } from '@/components/button/Touchable';
import { openAddChild } from '@/components/child/childRoutes';
import { DefaultText } from '@/components/text/DefaultText';
import { keepResumePoint } from '@/onboarding/progress';
import { RelationSheet } from '@/onboarding/RelationSheet';
import { Picture } from '@/platform/Picture';
import { nameScreen } from '@/platform/sessionRecording';
import { analyticsClient } from '@/services/analyticsClient';
import { dynamicImageSize } from '@/services/media';
import { useStoreActions, useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * Used both as the source and to work out the size, so the two have to stay the same picture.
 */
const illustration = ImagesFile.General.PARENTS_LOVE_ART;

export function AddAnotherChild() {
  const navigation = useNavigation<Navigation>();
  const setStatusBarStyle = useStoreActions(actions => actions.setStatusBarStyle);
  // Without a user the count is 0, which is treated like a parent who has no child yet.
  const childCount = useStoreState(state => state.currentUser?.child_count ?? 0);
  const isPersonalising = useStoreState(state => state.showHideOnBoardingScreen);
  /** Loaded by the home: who has been there goes back there. */
  const hasSeenHome = useStoreState(state => state.allChild !== null);
  // An invitation may lead a parent here who has used the app for long.
  const hasHome = hasSeenHome || (childCount > 1 && !isPersonalising);
  // The reading isn't waited for. When it changes the store the screen renders again, so the
  // button's text and goOn go by the same new values.
  useStoredProgress();

  // Here the resume point is kept only if the home hasn't been seen and no child is counted. With
  // a child already counted, it is left to goOn.
  useOnFocus(() => {
    setStatusBarStyle(false);
    nameScreen('Add Another Child');
    // The personalisation waits for who closes the app after adding their first child.
    if (!hasSeenHome && childCount === 0) keepResumePoint('OnBoarding');
  });

  // The order matters, as hasSeenHome also makes hasHome true. With two children, no
  // personalisation and a home not yet loaded, the second line goes to the Dashboard; with one
  // child and no home seen, or while a personalisation is under way, the resume point is kept and
  // OnBoarding opens. There, pop returns to that navigator if it is already in the stack instead
  // of adding a second one.
  const goOn = () => {
    analyticsClient.track('Continue to home screen', { type: 'Click' });
    if (hasSeenHome) return navigateToHome(navigation);
    if (hasHome) return navigation.popTo('Dashboard');
    keepResumePoint('OnBoarding');
    navigation.navigate('OnBoardingNavigation', { screen: 'OnBoarding' }, { pop: true });
  };

  // The sheet stands beside the scroll view, not in it, so it doesn't move with the question.
  return (
    <>
      <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
        <Picture source={illustration} resizeMode="contain" style={dynamicImageSize(illustration, 0.8)} />
        <DefaultText size={FONT_SIZE.X_LARGE} style={styles.question} accessibilityRole="header">
          Would you like to add any other children at this time?
        </DefaultText>
        <ButtonPrimary
          text={hasHome ? 'No, continue to Home Screen' : 'No, continue personalization'}
          onPress={goOn}
          bgColor={Colors.dangerBg}
          buttonRadius={26}
          allowBtnShadow={false}
        />
        <Touchable onPress={() => openAddChild(navigation)} accessibilityRole="link" style={styles.link}>
          <DefaultText size={FONT_SIZE.LARGE} color={Colors.themeGreen}>
            Yes, add another child
          </DefaultText>
        </Touchable>
      </ScrollView>
      <RelationSheet />
    </>
  );
}

/** Tells the store whether a personalisation is under way. */
function useStoredProgress() {
  const currentUser = useStoreState(state => state.currentUser);
  const readOnBoardingProgress = useStoreActions(actions => actions.readOnBoardingProgress);

  // Does nothing until there is a user, and runs again whenever the store puts a new user object
  // in place.
  useEffect(() => {
    if (currentUser) void readOnBoardingProgress();
  }, [currentUser, readOnBoardingProgress]);
}

/**
 * flexGrow lets short content fill the screen and sit in its middle, while taller content still
 * scrolls.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
  question: { textAlign: 'center', lineHeight: 26 },
  link: { minHeight: 48, justifyContent: 'center' },
});
