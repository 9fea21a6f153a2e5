// The app as it is shipped, and the one handle that the test needs of it.
import '../../index';
import { navigationRef } from '@libs/common/app/navigationRef';

Object.assign(globalThis, { navigationRef });
