/*
 * Lists the general questions, with no callback for visits.
 */
import { Enums } from '@/common/Enums';
import { FAQs } from '@/reports/faq/FAQs';

export const GeneralFAQs = () => <FAQs type={Enums.FaqTypeChoice.GENERAL} />;
