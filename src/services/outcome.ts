/** `fromService`: the service has refused; otherwise it is not known whether the request arrived. */
export type Failure = { message: string; fromService: boolean };

export type Outcome<Answer> = { data: Answer; failure?: undefined } | { data?: undefined; failure: Failure };
