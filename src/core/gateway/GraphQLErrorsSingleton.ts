/** Holds what the gateway last complained of, whoever had asked. */
export class GraphQLErrorsSingleton {
  private static readonly instance = new GraphQLErrorsSingleton();
  private text = '';

  private constructor() {}

  static getInstance(): GraphQLErrorsSingleton {
    return GraphQLErrorsSingleton.instance;
  }

  /** Empty as long as everything went well. */
  get getGraphQLError(): string {
    return this.text;
  }

  setGraphQLErrorValue(text: string): void {
    this.text = text;
  }

  resetGraphQLError(): void {
    this.text = '';
  }
}
