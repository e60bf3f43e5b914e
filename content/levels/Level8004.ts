import { Level8004 } from "../../game/subLevelCode8/Level8004";
import { beHit, cheer, eat, laugh, posing, shock, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { office } from "../kit/places";
import { at, box, disc, faint, line, oval, picture, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { cord } from "../kit/things";
import { arrow } from "../kit/things/arrow";
import { level } from "../level";
import { duel, hearts, news } from "../scene/duel";
import { moods, person, stages } from "../scene/people";
import { talkCounter } from "../scene/replies";
import { higher, nearer } from "../scene/tall";
import { thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level8004, () => {
	/** The cakes that he has painted; whoever sees through one crosses it out. */
	const board = (seenThrough: number) =>
		picture(
			{ name: `board ${seenThrough}`, furnishes: true },
			480,
			200,
			() =>
				box(0, 0, 480, 200, "#b8c2cf", 12) +
				box(9, 9, 462, 182, "#ffffff", 6) +
				times(10, (i) =>
					at(
						54 + (i % 5) * 93,
						54 + Math.floor(i / 5) * 92,
						disc(0, 0, 38, "#c98a2a") +
							disc(0, 0, 32, "#ffe7ae") +
							line("M-14 -16L-4 -6M6 -18L16 -8M-18 6L-8 16M4 6L14 16", "#c98a2a", 5) +
							(i < seenThrough ? line("M-34 -34L34 34M34 -34L-34 34", "#e8433f", 10) : ""),
					),
				),
		);

	/** What he promises today, still wet: it has outgrown its canvas. */
	const canvas = picture(
		"painting of a huge pancake",
		460,
		440,
		() =>
			line("M110 300L70 436M350 300L390 436", "#8a5a35", 16) +
			box(40, 40, 380, 300, "#c9976a", 8) +
			box(52, 52, 356, 276, "#fffaf0", 4) +
			oval(230, 196, 222, 142, "#b9751f") +
			oval(230, 184, 222, 142, "#f2b04a") +
			oval(222, 172, 186, 110, "#ffd27a") +
			line(
				"M120 130L160 168M190 96L236 140M276 100L316 142M112 196L152 232M186 178L232 222M266 176L314 220M330 150L360 178M226 252L250 272",
				"#c98a2a",
				13,
			) +
			[
				[150, 118],
				[250, 88],
				[336, 128],
				[180, 240],
				[300, 244],
				[96, 172],
				[376, 200],
				[240, 160],
			]
				.map(([x = 0, y = 0], i) => at(x, y, oval(0, 0, 9, 5, "#fff6dc"), 1, i * 37))
				.join("") +
			// Almost one can smell it.
			faint(0.75, line("M150 34Q134 18 150 2M230 26Q214 12 230 -4M310 34Q294 18 310 2", "#ffffff", 9)),
	);
	/** Nobody has had lunch: that is heard. */
	const growl = picture(
		"growl of a stomach",
		150,
		110,
		() =>
			line("M10 58Q26 30 42 56T74 54T106 54T138 50", "#ffffff", 16) +
			line("M10 58Q26 30 42 56T74 54T106 54T138 50", "#f0563f", 8) +
			line("M24 92Q38 70 52 90T80 88T108 86", "#ffffff", 13) +
			line("M24 92Q38 70 52 90T80 88T108 86", "#f28a3f", 6),
	);

	/** As great as that! */
	const BOASTS = { handL: [132, 66], handR: [112, 206], lean: -1 } as const;

	return {
		row: {
			configId: 8004,
			levelName: "老板画大饼",
			title: "老板又来画大饼！\n十张饼，一张都别咬",
			time: 0,
			tipType: "C",
		},
		card: { at: [0, 60], width: 748 },
		clips: [effect("whoosh", "8003_42"), effect("slap", "8003_43"), effect("slap", "8003_44")],
		...duel(
			Level8004,
			{
				place: office({ time: "dusk", only: ["shelf"] }),
				things: [
					[-300, 0].map((x) => higher(thing("", cord("#8a6a52")).at(x, 660), 130)),
					higher(stages("boast", 10, board).at(-150, 352).scaled(0.84), 130),
					nearer(thing("bread", canvas).at(14, 44), 1.2, -200),
					nearer(
						person(
							"role1",
							"woman",
							{ clothes: "shirt", top: "mint", hair: "brown" },
							{
								idle: posing(
									{ handL: [26, 56], handR: [22, 44], lean: -2, head: -4 },
									{ face: "desperate", watches: "right" },
								),
								talk,
								hit: beHit,
								wins: cheer,
							},
							{ real: { holds: icon("flatbread", 100), holdsIn: "left" }, shared: { holds: undefined } },
						)
							.at(-222, -215)
							.scaled(1.04),
						1.2,
					),
					nearer(
						thing("growl", growl)
							.at(-292, -4)
							.turned(8)
							.holding(words("咕噜", 36, [90, 48], 0xc8382c).at(-22, 62)),
						1.2,
						-215,
					),
					nearer(
						person(
							"role2",
							"man-bald",
							{ clothes: "suit", build: "fat", holds: icon("paintbrush", 110), holdsIn: "left" },
							{
								talk: posing(BOASTS, { face: "happy", talks: true }),
								idle: posing(BOASTS),
								angry: shock,
								likes: eat({ thing: icon("flatbread", 100) }),
								gloats: laugh,
							},
							moods("tired"),
						)
							.at(212, -215)
							.scaled(1.04),
						1.2,
					),
					talkCounter("#7f9fc4", [icon("laptop", 110), -300], [icon("hot-beverage", 84), 320]),
					thing("jian", arrow(icon("flatbread", 110)))
						.above(15)
						.hidden(),
				],
				bubbles: ["role1", "role2"],
				beside: [hearts(222), news("打工早报", "她吃饼太多，三年没下班！", "flatbread")],
			},
			{
				voices: { role1: "woman", role2: "man" },
				asks: "role2",
				replies: "role1",
				rounds: [
					{
						ask: "小林啊，公司就是你的家！",
						replies: [
							["爸！我给您捶背", "爸！我给您捶背！"],
							["那我换拖鞋躺会儿", "到家啦？我换拖鞋躺会儿。"],
							["今晚我不走了", "太好了，今晚我不走了！"],
						],
						right: 2,
						smile: "拖鞋要棉的",
					},
					{
						ask: "年轻人，不要总想着工资！",
						replies: [
							["好，您替我想", "您替我想，下月加多少？"],
							["我想想梦想", "我想梦想！梦想管饱！"],
							["我倒贴上班", "不要工资，我倒贴！"],
						],
						right: 1,
						smile: "他想得比你久",
					},
					{
						ask: "好好干，明年给你换大办公室！",
						replies: [
							["有几个窗户？", "真的？有几个窗户？"],
							["我去量窗帘", "我这就去量窗帘！"],
							["今年就是明年", "去年的“明年”就是今年！"],
						],
						right: 3,
						smile: "日历撕快点",
					},
					{
						ask: "周末爬山！自愿参加！",
						replies: [
							["那我自愿睡觉", "自愿的呀？那我自愿睡觉。"],
							["我自愿扛水", "我去！我还自愿扛水！"],
							["几点？四点？", "凌晨四点集合？三点也行！"],
						],
						right: 1,
						smile: "说到做到",
					},
					{
						ask: "这个很简单！十分钟就能做完！",
						replies: [
							["我五分钟做完", "十分钟？我五分钟！"],
							["您先做一遍", "简单？您先做一遍我学学。"],
							["我饭不吃了", "饭不吃了！厕所也不上了！"],
						],
						right: 2,
						smile: "掐着表看",
					},
					{
						ask: "我年轻的时候，天天干到半夜！",
						replies: [
							["我干到天亮", "那我干到天亮，超过您！"],
							["没夜宵也行", "半夜有夜宵吗？没有也行！"],
							["难怪头发先走了", "难怪您的头发，先下班了。"],
						],
						right: 3,
						smile: "头发最自觉",
						leaves: { wears: { role2: "tired" } },
					},
					{
						ask: "等公司上市，你就是元老！",
						replies: [
							["是楼下菜市吗？", "上市？是楼下那个菜市吗？"],
							["元老穿什么？", "当元老，要穿什么呀？"],
							["我等一百年", "我等！一百年也等！"],
						],
						right: 1,
						smile: "带好菜篮子",
					},
					{
						ask: "你看人家小王，从来不请假！",
						replies: [
							["我连厕所都不去", "我也不请！连厕所都不去！"],
							["小王半年前走了", "小王？他半年前就辞职了。"],
							["我天天学小王", "我把小王贴床头，天天学！"],
						],
						right: 2,
						smile: "工位都凉了",
					},
					{
						ask: "年终奖来了！我的亲笔签名！",
						replies: [
							["裱起来传家", "我裱起来，传给孙子！"],
							["再签我衣服上", "再签一个，签我衣服上！"],
							["请签在支票上", "太好了！请您签在支票上。"],
						],
						right: 3,
						smile: "多签几个零",
					},
					{
						ask: "来，公司的未来，又大又圆！",
						replies: [
							["真香，再来一张", "真香！再给我画一张！"],
							["我要能咬的", "画的吃饱了，来张能咬的！"],
							["打包带回家", "我打包，给全家尝尝！"],
						],
						right: 2,
						smile: "画饼硌牙",
						leaves: { hides: ["bread"], wears: { role1: "real" } },
					},
				],
				lines: {
					41: ["", "老板表示：明年，一定让她下班！"],
					44: ["role2", "其实……我的老板，也天天给我画饼。"],
					45: ["role1", "饿坏了吧？来，吃张真的！"],
				},
			},
		),
	};
});
