import { SafeAreaProvider } from 'react-native-safe-area-context';

import { App } from '@/app/App';
import { DrawingGuard } from '@/app/DrawingGuard';
import { DialogHost } from '@/platform/DialogHost';
import { GestureRoot } from '@/platform/GestureRoot';
import { TouchShield } from '@/platform/touchPause';

export function RootApp() {
  return (
    <GestureRoot>
      <SafeAreaProvider>
        <TouchShield>
          <DrawingGuard>
            <App />
          </DrawingGuard>
          <DialogHost />
        </TouchShield>
      </SafeAreaProvider>
    </GestureRoot>
  );
}
