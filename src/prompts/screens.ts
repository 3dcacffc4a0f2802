/** What the rest of the app opens of this feature. It is loaded as one piece, when the first of it is wanted. */
export { Prompt } from '@/prompts/Prompt';
