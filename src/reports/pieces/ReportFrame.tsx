import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { LoadFailed } from '@/components/LoadFailed';
import { type Assessment, useAssessment } from '@/reports/pieces/useAssessment';
import { Colors } from '@/theme/Colors';

type Props = { assessmentId: string; children: (assessment: Assessment) => ReactNode };

/** Draws a report as soon as its screening is there. */
export function ReportFrame({ assessmentId, children }: Props) {
  const { data, failure, reload } = useAssessment(assessmentId);

  if (data) return children(data);
  if (failure) return <LoadFailed what="this report" failure={failure} onRetry={reload} />;
  return (
    <View style={styles.waiting}>
      <ActivityIndicator size="large" color={Colors.themeGreen} />
    </View>
  );
}

const styles = StyleSheet.create({ waiting: { flex: 1, justifyContent: 'center', backgroundColor: Colors.white } });
