/** What is made of the GraphQL library, for one `import()` by which all of it arrives with the first question. */
export { applicationLinks } from './applicationLinks';
export { extractQueryData } from './extractQueryData';
export { graphqlLinks } from './graphqlLinks';
export { sendThrough } from './sendThrough';
