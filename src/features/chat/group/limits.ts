export const MAX_GROUP_NAME_LENGTH = 60
