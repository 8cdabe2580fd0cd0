import { outlineOf } from '../sources'

/** NOC and Tawtheeq requests head their records alike. */
export const outlineIn = (name: string) =>
  outlineOf(name, (request) => ({
    number: request.service_req_num,
    category: request.id_service_category,
    progress: { status: request.serv_status, date: request.created_at },
  }))
