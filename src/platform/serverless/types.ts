interface Invocation {
  FunctionName: string;
  /** Waits for the function's answer. */
  InvocationType: 'RequestResponse';
  /** JSON in Base64. */
  ClientContext: string;
  /** JSON. */
  Payload: string;
}

interface CloudIdentity {
  region: string;
  identityPoolId: string;
  roleArn: string;
}

/** Functions of the operator that run in a vendor's cloud. */
export interface Serverless {
  /** Lets the application in as a guest. */
  signIn(identity: CloudIdentity): Promise<void>;
  invoke(service: { apiVersion: string; region: string }, call: Invocation): Promise<{ Payload: string }>;
}
