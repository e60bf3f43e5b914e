/*
 * Sets up a duel of gossip before a block of flats: a woman on a bench asks ten questions and a
 * young man with a parcel has three replies to choose from for each. The builder draws the people
 * at the windows, places them with the bench and the two speakers, and passes scene and rounds to
 * duel(). What a right reply makes visible already waits in the scene, hidden, under the name the
 * round gives. Unlike a duel that ends on a dragged object, each round here has a right reply.
 */
import { Level8008 } from "../../game/subLevelCode8/Level8008";
import { beHit, breathe, bust, type HeadName, hit, laugh, posing, talk } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { facade } from "../kit/places";
import { at, box, markup, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { bench } from "../kit/things";
import { otherWay } from "../kit/turned";
import { level } from "../level";
import { duel, hearts } from "../scene/duel";
import { person } from "../scene/people";
import { group, type Thing, thing } from "../scene/thing";

/**
 * The head must be both a HeadName and an IconName, so a name found in just one of those lists is
 * refused when the code is compiled. It also goes into the picture's name, which keeps the two
 * neighbours apart. Their windows and the wigged man share y 456, at x -270, 0 and 280, and form
 * one row. The wigged man is drawn separately because his hair has to be painted after the bust,
 * or the head would cover it.
 */
export default level(Level8008, () => {
	/** Somebody has opened his window, shutters and all. */
	const neighbour = (head: HeadName & IconName, top: "green" | "pink", x: number, y: number): Thing =>
		thing(
			"",
			picture(
				`${head} at the window`,
				120,
				132,
				() => box(0, 0, 120, 132, "#ffe9bd", 3) + at(10, 12, markup(bust(head, 96, { top }))),
			),
		).at(x, y);

	/** His hair is his own: he has paid for it. */
	const wigged = picture(
		"old man with a wig",
		100,
		132,
		() =>
			at(0, 8, markup(bust("old-man", 98, { top: "#8a76b8" }))) +
			at(7, 8, shape("M14 31Q2 -7 41 -5Q84 -10 74 28Q64 12 46 16Q29 12 14 31z", "#2b2630")),
	);

	// The value of right counts from 1, so 3 is the last reply. Rounds two, three, four and eight
	// show things by name, and none hides anything again. The three parcels come from a map over
	// 0, 1 and 2: names end in i + 1, and x is 168, 240 and 312, so round three has to list parcel
	// 1 to parcel 3. The group house and the peanuts start hidden too, but no round names them.
	// Role1 keeps the same joints in idle and talk, so her arms don't jump when she speaks.
	return {
		row: {
			configId: 8008,
			levelName: "闲话大妈",
			title: "大妈守在楼下，什么都问！\n别让她打听到一句",
			time: 0,
			tipType: "C",
		},
		clips: [effect("whoosh", "8008_44"), effect("knock", "8008_45"), effect("hit", "8008_46")],
		...duel(
			Level8008,
			{
				place: facade(),
				things: [
					// It passes the closed shutters of those who sit in it.
					thing("travels", icon("airplane", 96)).at(-282, 488).hidden(),
					thing("old Li", wigged).at(280, 456).inSight().hidden(),
					group(
						"house",
						neighbour("man-beard", "green", 0, 456),
						neighbour("man-student", "pink", -270, 456),
					).hidden(),
					thing("", bench({ width: 400, height: 180 })).at(185, -135),
					person(
						"role2",
						"man-curly-hair",
						{ clothes: "sporty", top: "sky", holds: icon("package", 132) },
						{
							idle: posing({ handR: [22, 72], lean: 6, head: 5 }, { face: "fearful", watches: "right" }),
							talk: talk({ side: "left" }),
							rengdongxi: hit,
							idle2: beHit,
							wins: laugh,
							ashamed: breathe({ face: "scared" }),
						},
					)
						.at(-215, -218)
						.scaled(1.3),
					person(
						"role1",
						"woman-curly-hair",
						{ clothes: "tunic", top: "purple", pattern: "flowers", build: "fat", pose: "sits", face: "sly" },
						{
							idle: posing({ handL: [170, 112], handR: [72, 42], lean: 9, head: 4 }, { watches: "up left" }),
							talk: posing(
								{ handL: [170, 112], handR: [72, 42], lean: 9, head: 4 },
								{ talks: true, watches: "up left" },
							),
							announces: talk({ side: "left" }),
							rengdongxi: hit({ side: "left" }),
							idle2: beHit({ side: "left" }),
						},
						{ broadcasts: { holds: otherWay(icon("megaphone", 130)), holdsIn: "left" } },
					)
						.at(182, -218)
						.scaled(1.24),
					thing("flying plate", icon("flying-saucer", 130)).at(-166, 452).scaled(0.62).turned(-12).hidden(),
					[0, 1, 2].map((i) =>
						thing(`parcel ${i + 1}`, icon("package", 84))
							// Before the bench, beside her feet.
							.at(168 + i * 72, -182)
							.hidden(),
					),
					thing("huasheng", icon("peanuts", 110)).above(15).hidden(),
				],
				bubbles: ["role1", "role2"],
				beside: [hearts()],
			},
			{
				voices: { role1: "oldWoman", role2: "man" },
				asks: "role1",
				replies: "role2",
				rounds: [
					{
						ask: "小伙子，天亮才回来，干啥去了？",
						replies: ["加班，工资八千五", "给您打听新闻去了", "约会！一晚上三个"],
						right: 2,
						smile: "独家消息",
					},
					{
						ask: "你家昨晚吵架了吧？盘子都飞出来了！",
						replies: ["对，碎了八个呢", "我妈扔的，别外传", "那是外星人来串门"],
						right: 3,
						smile: "盘子会飞",
						leaves: { shows: ["flying plate"] },
					},
					{
						ask: "三楼那姑娘天天买东西，败家哟！",
						replies: ["门口那三箱是您的", "真的？我去数数", "她还天天收花呢！"],
						right: 1,
						smile: "快签收吧",
						leaves: { shows: ["parcel 1", "parcel 2", "parcel 3"] },
					},
					{
						ask: "老李头的头发是假的，你知道吗？",
						replies: ["哪儿买的？我也要", "花了钱的，就是真的", "我这就去揪一下！"],
						right: 2,
						smile: "比真的还贵",
						leaves: { shows: ["old Li"] },
					},
					{
						ask: "悄悄告诉我，我的嘴最严了！",
						replies: ["好，我只告诉您", "您凑近点，是这样……", "巧了，我的更严"],
						right: 3,
						smile: "这回打平",
					},
					{
						ask: "你相亲那么多回，怎么都没成呀？",
						replies: ["姑娘怕跟您做邻居", "十八回！我慢慢说", "您给我介绍第十九个"],
						right: 1,
						smile: "隔墙有耳",
					},
					{
						ask: "听说你们公司要倒闭了？",
						replies: ["啊？我怎么不知道！", "听说？是听您说的", "完了，先借我五百"],
						right: 2,
						smile: "消息真灵通",
					},
					{
						ask: "二楼两口子，一个月没说一句话了！",
						replies: ["离了吧？我猜离了", "走，贴门上听听去", "他们旅游去了，一个月"],
						right: 3,
						smile: "记得带特产",
						leaves: { shows: ["travels"] },
					},
					{
						ask: "你说，我是不是太爱管闲事了？",
						replies: ["您哪闲？比我还忙", "是！全楼都这么说", "不是不是，您接着说"],
						right: 1,
						smile: "全年无休",
					},
					{
						ask: "对了，听说楼里有个大妈特爱说闲话？",
						replies: ["谁呀？快讲讲！", "嘘，她就坐在这儿", "我把全楼叫来听！"],
						right: 2,
						smile: "坐得很稳",
					},
				],
				lines: { 44: ["role1", "谁呀？我这就去打听打听！"] },
			},
		),
	};
});
