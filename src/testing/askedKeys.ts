import { dirname, resolve } from 'node:path';

import ts from 'typescript';

/** Stands for a part of a key that only the running code knows. */
export const unknownPart = '*';

export interface AskedKey {
  key: string;
  /** The file that calls `t`. */
  file: string;
  /** The files with texts that this file imports. */
  wordings: string[];
}

/** What the parameters of the helpers hold during one call. */
type Arguments = Map<ts.Node, string[]>;

function callsIn(file: ts.SourceFile): ts.CallExpression[] {
  const calls: ts.CallExpression[] = [];
  const visit = (node: ts.Node) => {
    if (ts.isCallExpression(node)) calls.push(node);
    node.forEachChild(visit);
  };
  visit(file);
  return calls;
}

function wordingsOf({ fileName, statements }: ts.SourceFile): string[] {
  const imported = statements
    .filter(ts.isImportDeclaration)
    .map(({ moduleSpecifier }) => moduleSpecifier.getText().slice(1, -1))
    .map((from) => (from.startsWith('.') ? resolve(dirname(fileName), from) : from));
  return [fileName, ...imported].filter((path) => /(\.fr|\/wording\/t)(\.ts)?$/.test(path));
}

/** In `t(key) || other` the code expects that there may be no text. */
const hasFallback = (call: ts.Node) =>
  ts.isBinaryExpression(call.parent) &&
  call.parent.operatorToken.kind === ts.SyntaxKind.BarBarToken &&
  call.parent.left === call;

const joinEach = (starts: string[], ends: string[]) =>
  starts.flatMap((start) => ends.map((end) => start + end));

/** Follows a key back through constants, types and one-line helpers such as `(name) => t('a.' + name)`. */
class KeyReader {
  constructor(private readonly checker: ts.TypeChecker) {}

  keysOf(call: ts.Node, known: Arguments = new Map()): AskedKey[] {
    if (!ts.isCallExpression(call) || !ts.isIdentifier(call.expression)) return [];
    const name = call.expression.text;
    if (name === 't' || name === 'tWithConditions') {
      const file = call.getSourceFile();
      const endings = name === 't' ? [''] : ['.true', '.false'];
      const keys = joinEach(this.valuesOf(call.arguments[0], known), endings);
      return keys.map((key) => ({ key, file: file.fileName, wordings: wordingsOf(file) }));
    }
    const helper = this.enterHelper(call, known);
    return helper ? this.keysOf(...helper) : [];
  }

  private declarationOf(name: ts.Node): ts.Node | undefined {
    const symbol = ts.isIdentifier(name) ? this.checker.getSymbolAtLocation(name) : undefined;
    const isImported = symbol && symbol.flags & ts.SymbolFlags.Alias;
    return (isImported ? this.checker.getAliasedSymbol(symbol) : symbol)?.valueDeclaration;
  }

  private constantOf(name: ts.Node): ts.Node | undefined {
    const declaration = this.declarationOf(name);
    return declaration && ts.isVariableDeclaration(declaration) ? declaration.initializer : undefined;
  }

  private enterHelper(call: ts.CallExpression, outer: Arguments): [ts.Node, Arguments] | undefined {
    const helper = this.constantOf(call.expression);
    if (!helper || !ts.isArrowFunction(helper) || ts.isBlock(helper.body)) return undefined;
    const inner = new Map(outer);
    helper.parameters.forEach((parameter, place) =>
      inner.set(parameter, this.valuesOf(call.arguments[place], outer)),
    );
    return [helper.body, inner];
  }

  /** Every text that an expression can give. */
  private valuesOf(node: ts.Node | undefined, known: Arguments): string[] {
    if (!node) return [unknownPart];
    if (ts.isStringLiteralLike(node)) return [node.text];
    if (ts.isConditionalExpression(node)) {
      return [node.whenTrue, node.whenFalse].flatMap((branch) => this.valuesOf(branch, known));
    }
    if (ts.isTemplateExpression(node)) {
      return node.templateSpans.reduce(
        (starts, { expression, literal }) =>
          joinEach(joinEach(starts, this.valuesOf(expression, known)), [literal.text]),
        [node.head.text],
      );
    }
    const helper = ts.isCallExpression(node) && this.enterHelper(node, known);
    if (helper) return this.valuesOf(...helper);
    const declaration = this.declarationOf(node);
    const given = declaration && known.get(declaration);
    const constant = this.constantOf(node);
    return given ?? this.literalsOf(node) ?? this.valuesOf(constant, known);
  }

  private literalsOf(node: ts.Node): string[] | undefined {
    const type = this.checker.getTypeAtLocation(node);
    const members = type.isUnion() ? type.types : [type];
    return members.every((one) => one.isStringLiteral()) ? members.map(({ value }) => value) : undefined;
  }
}

/** The keys that the files hand to `t`. */
export function askedKeys(sources: string, files: string[]): AskedKey[] {
  // The libraries' types would take most of the time, and hold no key.
  const options = { noResolve: true, types: [], strict: true, paths: { '@/*': [`${sources}/*`] } };
  const program = ts.createProgram(files, { ...options, jsx: ts.JsxEmit.Preserve });
  const reader = new KeyReader(program.getTypeChecker());
  return program.getSourceFiles().flatMap((file) =>
    callsIn(file)
      .filter((call) => !hasFallback(call))
      .flatMap((call) => reader.keysOf(call)),
  );
}
