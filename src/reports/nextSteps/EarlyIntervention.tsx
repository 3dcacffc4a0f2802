/*
 * Looks up early intervention centers by zip code, lists them, and lets the parent request the
 * child's clinical history to take along. The zip code, the centers and the state of the search
 * come from useEisCenters, and the component derives from them which view to show: a first
 * question for the zip code, the list, a waiting view, or a link for the case that nothing was
 * found. A zip field stays below the results so that another area can be tried. The history
 * request runs apart from the search, with a busy state of its own.
 */
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { QMSTATICTEXTS, URLS } from '@/common/Constants';
import { Enums } from '@/common/Enums';
import type { Child } from '@/common/types';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { Touchable } from '@/components/button/Touchable';
import { TextField } from '@/components/form/TextField';
import { IconComponent } from '@/components/icon/IconComponent';
import { failureText } from '@/components/loading/LoadFailed';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { DefaultText } from '@/components/text/DefaultText';
import { TextConstant } from '@/components/text/TextConstant';
import { showAlert } from '@/platform/alert';
import { Picture } from '@/platform/Picture';
import { EisCenterCard } from '@/reports/nextSteps/EisCenterCard';
import { useEisCenters } from '@/reports/nextSteps/useEisCenters';
import { QuestionBoxItem } from '@/reports/pieces/QuestionBoxItem';
import downloadHistoryMutation, {
  type APIsRequestForClinicalHistoryMutation,
} from '@/screening/operations/__generated__/APIsRequestForClinicalHistoryMutation.graphql';
import { sendMutation } from '@/services/GraphqlClient';
import { openUrl } from '@/services/share';
import { useStoreState } from '@/store/hooks';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE, IconType } from '@/theme/StyleMetrics';

/**
 * Both the most that can be typed and the least that can be searched for, so the two uses have to
 * stay equal.
 */
const ZIP_LENGTH = 5;
const what = 'the centers near you';
const { MCHAT, ASQ, SWYC } = Enums.AssessmentKind;
/**
 * Printed directly in the sentence above the list, so a further kind that leads to this sheet
 * needs an entry here.
 */
const names: Readonly<Record<number, string>> = { [MCHAT]: 'MCHAT', [ASQ]: 'ASQ-3', [SWYC]: 'SWYC' };

type Props = {
  child: Partial<Child>;
  /** `Enums.AssessmentKind` of the result that led here. */
  screeningType?: number;
  /** Opened by itself, not after a result. */
  type?: 'generic';
  onClose?: () => void;
};

/** The content of a sheet: who helps small children near home, and the record that these people ask for. */
export function EarlyIntervention({ child, screeningType = MCHAT, type }: Props) {
  // Used just as a yes or no: any offset other than zero raises the bottom padding from 24 to 80.
  const hasOpenQuestion = useStoreState(state => state.keyboardVerticalOffset);
  const { zipcode, setZipcode, centers, isSearching, failure, search, retry } = useEisCenters(child);
  // An empty list is truthy and so counts as an answer. A child without a zip code therefore moves
  // on to the view for no results after a fruitless search, and does not fall back to the first
  // question.
  const isWithoutZip = !child.zipcode && !centers;
  // Shared by both places that show the field, of which one is rendered at a time. A typed zip
  // code thus survives the change from the first question to the results.
  const field = { zipcode, setZipcode, isSearching, onSearch: () => void search(zipcode) };

  // A filled list is tested before isSearching, so it stays visible during a further search for as
  // long as the hook keeps it. With a zip code but no centers yet, LoadWaiting receives the
  // failure and offers the retry. The separate line near the end reports a failure in the other
  // states: at the first question, and once centers have been loaded.
  return (
    <View style={[styles.content, hasOpenQuestion && styles.aboveKeyboard]}>
      <DefaultText size={FONT_SIZE.X_LARGE} style={styles.title} accessibilityRole="header">
        Early Intervention Services Near Me
      </DefaultText>
      <QuestionBoxItem questionData={TextConstant.EarlyInterventionCenter} />
      {isWithoutZip ? (
        <>
          <Words>
            {`Please enter a zip code for ${child.firstName ?? 'your child'} so that we may locate your nearest EIS center(s).`}
          </Words>
          <ZipField {...field} label="Zip Code" hasButton />
        </>
      ) : (
        <>
          {centers?.length ? (
            <>
              <Words>
                {type === 'generic'
                  ? 'We found the following Early Intervention Centers near you:'
                  : `Based on ${child.firstName}'s most recent ${names[screeningType]} results, we recommend a call to EIS for further evaluation. Here is a list of centers in your area that might serve these needs:`}
              </Words>
              {centers.map(center => (
                <EisCenterCard key={center.id} center={center} />
              ))}
            </>
          ) : isSearching || !centers ? (
            <LoadWaiting what={what} failure={failure} onRetry={retry} />
          ) : (
            <NothingFound />
          )}
          <ZipField {...field} label="Not your area? Enter new zip:" />
        </>
      )}
      {failure && (isWithoutZip || centers) && <Words color={Colors.dangerBg}>{failureText(what, failure)}</Words>}
      {!isWithoutZip && <ClinicalHistory child={child} />}
    </View>
  );
}

/**
 * Accepts a single string, which is why callers build sentences with values in them as one
 * template.
 */
function Words({ children, color }: { children: string; color?: string }) {
  return (
    <DefaultText type={FONT_TYPE.REGULAR} color={color} style={styles.words}>
      {children}
    </DefaultText>
  );
}

/**
 * Reached when a search has ended with an empty list, as opposed to one that failed or is still
 * running.
 */
function NothingFound() {
  return (
    <>
      <Words>Sorry, we were unable to generate an EIS center location at this time.</Words>
      <Words>Please see the below options for your area</Words>
      <DefaultText color={Colors.themeGreen} style={styles.link} onPress={() => void openUrl(URLS.cdcEISContacts)}>
        CDC EIS Contacts
      </DefaultText>
    </>
  );
}

type ZipProps = {
  zipcode: string;
  setZipcode: (text: string) => void;
  isSearching: boolean;
  onSearch: () => void;
  label: string;
  /** A large button below in place of the icon in the field. */
  hasButton?: boolean;
};

function ZipField({ zipcode, setZipcode, isSearching, onSearch, label, hasButton = false }: ZipProps) {
  // Guards the icon and the large button alike. "9821" is locked for its length, "98210" is free,
  // and a running search locks it again so that no second one starts from here.
  const isLocked = isSearching || zipcode.length < ZIP_LENGTH;

  return (
    <>
      <TextField
        label={label}
        value={zipcode}
        onChangeText={setZipcode}
        placeholder="e.g. 98210"
        keyboardType="number-pad"
        textContentType="postalCode"
        maxLength={ZIP_LENGTH}
        end={
          hasButton ? undefined : (
            <Touchable onPress={onSearch} disabled={isLocked} accessibilityLabel="Search" reach={20}>
              <IconComponent
                type={IconType.MaterialIcons}
                name="search"
                size={24}
                color={isLocked ? Colors.textSecondary : Colors.black}
              />
            </Touchable>
          )
        }
      />
      {hasButton && (
        <ButtonPrimary text="Search" height={60} onPress={onSearch} disabled={isLocked} allowBtnShadow={false} />
      )}
    </>
  );
}

/**
 * Renamed because the result of sendMutation below has a failure as well.
 */
const { success, failure: refused } = QMSTATICTEXTS.downloadClinicalHistory;

function ClinicalHistory({ child: { id: childId, firstName } }: { child: Partial<Child> }) {
  // The busy flag disables the link while a request is under way.
  const { press: downloadHistory, busy } = usePress(
    async () => {
      const input = { childId };
      const { data, failure } = await sendMutation<APIsRequestForClinicalHistoryMutation>(
        downloadHistoryMutation,
        input,
      );
      // The failure is checked first, as data can be relied on only without one. After that just
      // an explicit false counts as a refusal; an answer that lacks the field or the whole payload
      // passes as success. A refusal of this kind brings no message along, so the alert falls back
      // to its general text. Success means that the request was taken: the report itself arrives
      // later in the inbox.
      const hasWorked = !failure && data.requestForClinicalHistory?.success !== false;
      if (hasWorked)
        showAlert(
          success.heading,
          `Your clinical history report for ${firstName} will be available in your notifications inbox shortly.`,
          [{ text: success.buttonText }],
        );
      else
        showAlert(refused.heading, failure?.message ?? 'Something went wrong!', [
          { text: refused.buttonText, style: 'destructive' },
        ]);
    },
    { loader: 'progress' },
  );

  return (
    <View>
      <Words>You may download your child’s history and provide it to the EIS center as supporting clinical data</Words>
      <Touchable onPress={downloadHistory} disabled={busy} style={styles.download}>
        <DefaultText color={Colors.themeGreen}>Download Clinical History</DefaultText>
        <Picture source={ImageIconFiles.PDF_GREEN} resizeMode="contain" style={styles.pdf} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingBottom: 24 },
  aboveKeyboard: { paddingBottom: 80 },
  title: { textAlign: 'center' },
  words: { lineHeight: 21 },
  link: { textDecorationLine: 'underline', paddingVertical: 8 },
  download: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48 },
  pdf: { width: 20, height: 20 },
});
