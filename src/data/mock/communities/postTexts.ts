import {CAMPING_COMMUNITY, FILM_COMMUNITY, OUTFIT_COMMUNITY} from './communityIds'

export type PostText = {title: string | null; body: string | null}

/** What people wrote to the pictures they published, by community. */
export const POST_TEXTS: Record<string, PostText[]> = {
  [FILM_COMMUNITY]: [
    {title: '清晨的窗台', body: '中画幅，ISO 400 的彩负，没有后期。#自然光'},
    {title: '第一卷自己冲的黑白', body: '药液温度高了一点，颗粒反而更喜欢。#暗房'},
    {title: null, body: '旧镜头的柔光，比滤镜诚实。'},
    {title: '雨后的颜色', body: '半格相机，一卷能拍七十二张，走路都慢了下来。'},
    {title: '冬天的厨房', body: '只有一盏灯，快门一秒，屏住呼吸。#静物'},
    {title: null, body: '过期五年的胶卷，偏色正好。#过期胶片'},
    {title: '给祖母拍的肖像', body: '她说这台相机比我年纪大。'},
    {title: '一周一卷，第十二周', body: null},
  ],
  [CAMPING_COMMUNITY]: [
    {title: '轻量化的第三年', body: '背包终于到了九公斤，天幕换成了单杆。#轻量化'},
    {title: '湖边的早餐', body: '小炉子配铸铁锅，风大时记得挡风板。'},
    {title: null, body: '营灯开到最低档，刚好看得见星星。#夜晚'},
    {title: '旧帆布帐篷翻新记', body: '重新上蜡，晾了两天，不漏了。#修补'},
    {title: '一个人露营的清单', body: '水、灯、刀、毯子、一本书。'},
    {title: '雨天也值得出门', body: '听雨打在天幕上，比任何音乐都好。'},
    {title: null, body: '折叠椅坐了四年，布面比新的时候还舒服。'},
    {title: '春天第一次过夜', body: '夜里还有三度，睡袋别带薄的。'},
  ],
  [OUTFIT_COMMUNITY]: [
    {title: '灰色叠灰色', body: '羊毛大衣和旧毛衣，材质不同就不无聊。#同色系'},
    {title: '周一通勤', body: '裤子长度刚好盖住鞋带。'},
    {title: null, body: '外婆留下的胸针，配什么都好看。#旧物'},
    {title: '一件白衬衫的五种穿法', body: '第三种最常用：卷袖子，外面套背心。'},
    {title: '入秋的第一件风衣', body: '二手店淘的，换了扣子。#二手'},
    {title: null, body: '颜色从书架上的封面里找。'},
    {title: '下雨天的鞋', body: '橡胶底，深色，不心疼。'},
    {title: '慢慢减少衣柜', body: '今年只买了两件，都还在穿。#少即是多'},
  ],
}

/** With which people come to a new community. */
export const GREETINGS: PostText[] = [
  {title: '刚刚找到这里', body: '看到名字就进来了。先放一张最近的。'},
  {title: '大家好', body: '以后常来。#新成员'},
  {title: '第一次发帖', body: '希望这张合适。'},
]
