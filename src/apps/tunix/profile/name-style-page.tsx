/*
 * Shows just the shared page head, titled "Name Style".
 */
import { PageHead } from '../pieces/page-head';

export const NameStylePage = () => <PageHead title="Name Style" />;
