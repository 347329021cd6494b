/** Jest can't run `import()`: in tests it becomes a `require` that answers later. */
const importLater = ({template}) => ({
  visitor: {
    Import({parent, parentPath}) {
      parentPath.replaceWith(
        template.expression
          .ast`Promise.resolve().then(() => require(${parent.arguments[0]}))`,
      )
    },
  },
})

module.exports = api => {
  api.cache(true)
  return {
    presets: ['babel-preset-expo'],
    env: {test: {plugins: [importLater]}},
  }
}
