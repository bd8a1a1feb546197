import { notBuiltScreen } from '../../core/not-built';

export const renderJailView = notBuiltScreen('Jail');
