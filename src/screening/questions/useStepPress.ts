import type { Navigation, ScreeningRoutes } from '@/common/routes';
import { showAlert } from '@/platform/alert';
import { failureOf } from '@/services/outcome';
import { usePress } from '@/store/usePress';

/** Back and an answer are never under way together. Who has left finds the questions open when they return. */
export const useStepPress = (navigation: Navigation<ScreeningRoutes>) =>
  usePress(async (step: () => Promise<void>) => {
    try {
      await step();
    } catch (error) {
      const { message } = failureOf(error);
      if (navigation.isFocused()) showAlert('Error', message);
    }
  });
