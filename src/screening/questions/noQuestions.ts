/** Of a screening that is completed or gone, maybe on another phone */
export const noQuestions = 'There are no questions to answer here.';
