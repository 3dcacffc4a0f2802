import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';

// Before the app loads its first piece.
import '@/platform/sharedScripts';

import { appIdentity } from '@/app/appIdentity';
import { RootApp } from '@/app/RootApp';

AppRegistry.registerComponent(appIdentity.name, () => RootApp);
// Expo's own launchers ask for the app under their fixed name.
registerRootComponent(RootApp);
