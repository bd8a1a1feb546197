import { leadsOn } from '../../../testing/roads';

leadsOn('advised, energy limited', ['hard']);
