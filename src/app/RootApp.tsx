import { SafeAreaProvider } from 'react-native-safe-area-context';

import { App } from '@/app/App';
import { DrawingGuard } from '@/app/DrawingGuard';
import { DialogHost } from '@/platform/DialogHost';
import { TouchShield } from '@/platform/touchPause';

export function RootApp() {
  return (
    <SafeAreaProvider>
      <TouchShield>
        <DrawingGuard>
          <App />
        </DrawingGuard>
        <DialogHost />
      </TouchShield>
    </SafeAreaProvider>
  );
}
