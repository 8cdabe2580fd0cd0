// A Babel plug-in for tests. Jest has no `import()` for the modules that it has made CommonJS of,
// so code that the app fetches late is required instead, a moment later.
module.exports = ({ template }) => ({
  visitor: {
    CallExpression(call) {
      const {
        callee,
        arguments: [file],
      } = call.node
      if (callee.type === 'Import')
        call.replaceWith(template.expression.ast`Promise.resolve().then(() => require(${file}))`)
    },
  },
})
