/*
 * Joins a drawn label, a `ChoiceField` and a list of options into one form line. A tap hands the
 * options to `pickOption` along with `setValue`, and the chosen number returns through `value`,
 * from which the shown text is looked up.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { ChoiceField } from '@/components/form/ChoiceField';
import { FormStyle } from '@/components/form/FormStyle';
import { type FormOption, optionOf } from '@/components/form/options';
import { pickOption } from '@/components/form/pickOption';
import { ImageIcon } from '@/components/icon/ImageIcon';
import { DefaultText } from '@/components/text/DefaultText';

type Props = {
  label: string;
  /**
   * Without a matching option, as with null before a choice, the field shows its placeholder.
   */
  value: number | null;
  /**
   * Nothing is stored here, so the parent must keep the number and pass it back for the choice to
   * show.
   */
  setValue: (value: number) => void;
  optionItems: FormOption[];
  /** Hides the field in session recordings. */
  isSensitive?: boolean;
  hasInfo?: boolean;
  /**
   * Reachable only with `hasInfo`, which draws the icon.
   */
  onShowInfoAlert?: () => void;
  /**
   * Applied last, so it can override the usual margin of 24 below the field.
   */
  containerStyles?: StyleProp<ViewStyle>;
};

/** A labelled field whose choices open in a sheet. */
export function QMPickerSelect({
  label,
  value,
  setValue,
  optionItems,
  isSensitive,
  hasInfo = false,
  onShowInfoAlert,
  containerStyles,
}: Props) {
  return (
    <View style={[FormStyle.formContainer, containerStyles]}>
      <View style={styles.labelRow}>
        <DefaultText style={FormStyle.formLabel}>{label}</DefaultText>
        {hasInfo && (
          <ImageIcon source={ImageIconFiles.INFO} onPress={onShowInfoAlert} accessibilityLabel={`About ${label}`} />
        )}
      </View>
      <ChoiceField
        label={label}
        text={optionOf(optionItems, value)?.label}
        isSensitive={isSensitive}
        onPress={() => pickOption(label, optionItems, setValue)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ labelRow: { flexDirection: 'row', gap: 8 } });
