/** Finds companies by a part of their name, which is sent as `query`. */
export const companyQuery = { returnFieldNames: ['name', 'id'], size: 10, type: 'name', filterTenantByEnable: true }
