import { leadsOn } from '../../../testing/roads';

leadsOn('advised, under contract', ['normal']);
