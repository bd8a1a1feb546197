import { provideApps } from '../shell/phone/open-app';

/** The screens of the phone's apps. An app that is not here shows that it is under construction. */
provideApps({});
