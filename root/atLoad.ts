import { startFileLogger } from '@/platform/fileLogger';
import { setBackgroundMessageHandler } from '@/platform/push';
import { holdSplash } from '@/platform/splash';
import { handleBackgroundMessage } from '@/shell/inbox';

// Once per process, before anything is drawn. A push message may start a process that never draws anything.
setBackgroundMessageHandler(handleBackgroundMessage);
void startFileLogger().then((files) => console.info('Log files', files));
void holdSplash();
