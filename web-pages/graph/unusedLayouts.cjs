// Stands for the layouts and algorithms of plain graphs, which would more than double the page.
exports.Layouts = {}
exports.registerLayout = () => {}
