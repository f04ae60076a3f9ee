export interface Place {
  /** The city's administrative code; its first two digits name the province. */
  code: number
  province: string
  city: string
  districts: readonly string[]
  latitude: number
  longitude: number
}

const place = (
  code: number,
  province: string,
  city: string,
  [latitude, longitude]: [number, number],
  districts: readonly string[],
): Place => ({ code, province, city, districts, latitude, longitude })

export const places: readonly Place[] = [
  place(320500, '江苏省', '苏州市', [31.3, 120.6], ['工业园区', '昆山市', '吴江区', '太仓市']),
  place(320200, '江苏省', '无锡市', [31.5, 120.3], ['新吴区', '江阴市', '宜兴市']),
  place(320400, '江苏省', '常州市', [31.8, 119.9], ['武进区', '新北区', '溧阳市']),
  place(320600, '江苏省', '南通市', [32.0, 120.9], ['通州区', '海门区']),
  place(330200, '浙江省', '宁波市', [29.9, 121.5], ['北仑区', '慈溪市', '余姚市']),
  place(330400, '浙江省', '嘉兴市', [30.7, 120.8], ['海宁市', '平湖市', '桐乡市']),
  place(330600, '浙江省', '绍兴市', [30.0, 120.6], ['柯桥区', '上虞区']),
  place(310100, '上海市', '上海市', [31.2, 121.4], ['嘉定区', '松江区', '青浦区']),
  place(340100, '安徽省', '合肥市', [31.8, 117.2], ['经开区', '肥西县']),
  place(340200, '安徽省', '芜湖市', [31.3, 118.4], ['鸠江区', '弋江区']),
  place(370200, '山东省', '青岛市', [36.1, 120.4], ['黄岛区', '胶州市']),
  place(370700, '山东省', '潍坊市', [36.7, 119.1], ['寿光市', '诸城市']),
  place(410100, '河南省', '郑州市', [34.7, 113.6], ['中牟县', '新郑市']),
  place(440600, '广东省', '佛山市', [23.0, 113.1], ['顺德区', '南海区', '三水区']),
  place(441900, '广东省', '东莞市', [23.0, 113.7], ['松山湖', '长安镇']),
  place(430100, '湖南省', '长沙市', [28.2, 112.9], ['望城区', '长沙县']),
]
