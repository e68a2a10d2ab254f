import ts from 'typescript';

/** As `observer(View)`, or as the `view` of a screen, which is made one. */
const observes = ({ parent }) =>
  (parent.type === 'CallExpression' && parent.callee.name === 'observer') ||
  (parent.type === 'Property' && parent.key.name === 'view');

const isModelClass = (declaration) => ts.isClassDeclaration(declaration) && /\bmakeModel\(this\)/.test(declaration.getText());

/** A component that is given a model but is no observer compiles, and never draws a change. */
export const modelViews = {
  meta: {
    type: 'problem',
    schema: [],
    messages: { observe: '"{{name}}" is a model: wrap the component in observer, or it will not follow its changes.' },
  },
  create(context) {
    const services = context.sourceCode.parserServices;
    const checker = services.program.getTypeChecker();

    const isModel = (type) => {
      const parts = type.isUnion() ? type.types : [type];
      return parts.some((part) => part.getSymbol()?.getDeclarations()?.some(isModelClass));
    };

    function check(node) {
      // An arrow function has its name from the constant that holds it.
      const named = node.parent.type === 'VariableDeclarator' ? node.parent : node;
      const name = node.id?.name ?? named.id?.name ?? '';
      const [props] = node.params;
      if (!/^[A-Z]/.test(name) || !props || observes(node)) return;
      const [self] = context.sourceCode.getDeclaredVariables(node.id ? node : named);
      if (self.references.some(({ identifier }) => observes(identifier))) return;
      const given = checker.getPropertiesOfType(services.getTypeAtLocation(props));
      const place = services.esTreeNodeToTSNodeMap.get(props);
      const model = given.find((prop) => isModel(checker.getTypeOfSymbolAtLocation(prop, place)));
      if (model) context.report({ node: node.id ?? named.id, messageId: 'observe', data: { name: model.name } });
    }
    return { FunctionDeclaration: check, FunctionExpression: check, ArrowFunctionExpression: check };
  },
};
