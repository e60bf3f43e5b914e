import { Level8005 } from "../../game/subLevelCode8/Level8005";
import { beHit, cheer, eat, laugh, posing, shock, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { forest } from "../kit/places";
import { at, line, markup, mirrored, oval, picture, repainted, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { arrow } from "../kit/things/arrow";
import { level } from "../level";
import { duel, hearts, news } from "../scene/duel";
import { wearing } from "../scene/landing";
import { animal, stages } from "../scene/people";
import { largeBubbles } from "../scene/replies";
import { bubble } from "../scene/stage";
import { nearer } from "../scene/tall";
import { area, thing } from "../scene/thing";

export default level(Level8005, () => {
	/** The icon's bird is purple. */
	const BLACKS: Readonly<Record<string, string>> = {
		"#3d2766": "#1f2028",
		"#503581": "#2b2c36",
		"#7969b0": "#454857",
		"#9787cd": "#5f6375",
	};
	/** The icon's bird looks back over its tail: she looks ahead, at her meat and at whoever wants it. */
	const crow = picture(
		"crow",
		240,
		240,
		() =>
			mirrored(
				240,
				repainted(markup(icon("blackbird", 240)), BLACKS)
					.replace(
						"M21 5.5C18 7 15 7 15 7l-2-3h2s3 0 6 1.5",
						"M.1 7.4C.6 5.2 2.4 3.6 5 3.6Q6.9 5.2 6 8.2Q3.4 8.7 1.6 7.2Q.8 7 .1 7.4",
					)
					.replace('cx="11" cy="5"', 'cx="8" cy="5"')
					.replace('cx="11.4" cy="5.1"', 'cx="7.6" cy="5.1"'),
			) +
			// She likes to hear it, with her lids half down.
			shape("M168 38Q170 29 180 29T192 38z", "#565a6c") +
			line("M167 38H193M169 38L161 34M172 32L166 26", "#15161c", 3) +
			oval(168, 74, 12, 7, "#e98aa0") +
			line("M196 55Q212 50 228 53", "#6f6a7c", 2.5),
	);
	const branch = picture(
		"branch",
		360,
		110,
		() =>
			shape("M0 30Q160 20 350 52Q356 62 346 66Q170 56 0 84z", "#8a5a3a") +
			line("M230 46Q262 20 300 12M150 60Q190 84 214 104", "#8a5a3a", 12) +
			oval(306, 14, 34, 15, "#5fae5c") +
			oval(222, 98, 32, 12, "#72c06a"),
	);

	/** It sticks between his teeth. */
	const hensFeather = picture("hen's feather", 60, 60, () =>
		repainted(markup(icon("feather", 60)), {
			"#f3ad61": "#ffffff",
			"#d3883e": "#e6ebf2",
			"#a56953": "#9aa7b8",
		}),
	);
	const offers = (talks: boolean) =>
		posing(
			{ handL: [106, 50], handR: [60, 40], lean: 5, head: 6 },
			{ watches: "left", carries: true, talks },
		);
	/** The flowers that he has brought, as far as they are left. */
	const flattery = (hits: number) =>
		picture(
			`bouquet after ${hits} hits`,
			150,
			190,
			() =>
				times(5, (i) => line(`M75 186L${25 + i * 25} 60`, "#5f9a4c", 6)) +
				times(10 - hits, (i) =>
					at(
						4 + ((i * 3) % 5) * 24,
						10 + (i % 3) * 26,
						markup(icon(i % 2 ? "hibiscus" : "cherry-blossom", 46)),
					),
				) +
				shape("M40 110H110L84 188H66z", "#ffd0dc"),
		);

	/** Her bubble points to her head, which is at one end of her. */
	const head = area("her head", -104, 196, 20, 20);

	/** What each of them has once she shares. */
	const half = icon("cut-of-meat", 72);

	return {
		row: {
			configId: 8005,
			levelName: "狐狸又来了",
			title: "狐狸又来夸乌鸦了！\n这块肉，这次别丢",
			time: 0,
			tipType: "C",
		},
		clips: [effect("whoosh", "8003_42"), effect("knock", "8003_43"), effect("hit", "8003_44")],
		...duel(
			Level8005,
			{
				place: forest(),
				things: [
					thing("", branch).at(-200, -50),
					nearer(thing("meat", icon("cut-of-meat", 120)).at(-104, -16), 1, -52),
					nearer(animal("role1", crow, { size: 330 }, { talk, hit: beHit, wins: cheer }).at(-215, -52)),
					nearer(head, 1.2, -52),
					thing("her half", half).at(-100, -28).hidden(),
					// His paw is before them.
					nearer(stages("boast", 10, flattery).at(62, -212).turned(8), 1.12, -320),
					nearer(
						wearing(
							animal(
								"role2",
								"fox",
								{ size: 330 },
								{
									idle: offers(false),
									talk: offers(true),
									angry: shock,
									likes: eat({ thing: half }),
									gloats: laugh,
								},
							).at(225, -225),
							thing("feather", hensFeather).at(30, 192).scaled(0.75).turned(-70),
						),
						1.22,
					),
					nearer(thing("bite", half).at(142, -92), 1.22, -225).hidden(),
					thing("jian", arrow(icon("chestnut", 76)))
						.above(15)
						.hidden(),
				],
				bubbles: [bubble("role1", 0, 0, largeBubbles, head), "role2"],
				beside: [hearts(), news("森林早报", "乌鸦又张嘴，肉又归狐狸！", "cut-of-meat")],
			},
			{
				voices: { role1: "woman", role2: "man" },
				asks: "role2",
				replies: "role1",
				rounds: [
					{
						ask: "乌鸦姐姐，你今天黑得真好看！",
						replies: ["我转一圈给你看", "昨天也这么黑", "真的？我笑一个！"],
						right: 2,
						smile: "天生的",
					},
					{
						ask: "都说你唱歌好听，来一首吧！",
						replies: ["啊——啊——啊！", "点歌吗？我全会！", "先付钱：十块肉"],
						right: 3,
						smile: "概不赊账",
					},
					{
						ask: "拿着肉累不累？我帮你拿会儿！",
						replies: ["肉不重，你扛树吧", "你真好，接着！", "那你可别偷吃哦"],
						right: 1,
						smile: "分工明确",
					},
					{
						ask: "我早就吃素了，连蚂蚁都不踩！",
						replies: ["那你帮我看着肉", "真乖，奖励你一口", "你牙缝里有鸡毛"],
						right: 3,
						smile: "捡的人最清楚",
						leaves: { hides: ["feather"] },
					},
					{
						ask: "我妈病了，就想闻一闻肉味……",
						replies: ["太可怜了，拿去！", "风正往你家吹呢", "我去给她唱首歌"],
						right: 2,
						smile: "开窗就行",
					},
					{
						ask: "这块肉掉地上过，不干净了！",
						replies: ["上次是你捡走的", "呀！那我扔了", "你帮我洗一洗？"],
						right: 1,
						smile: "眼熟吧",
					},
					{
						ask: "快看，飞机！踮起脚来看！",
						replies: ["哇！在哪儿？", "我看东西用眼睛", "飞机！带上我！"],
						right: 2,
						smile: "脚尖不用看",
					},
					{
						ask: "咱们是好朋友，好朋友要分享！",
						replies: ["有道理，分你一半", "朋友，干杯！", "好，先分我条尾巴"],
						right: 3,
						smile: "要尾巴尖那段",
					},
					{
						ask: "书上都写了，这块肉最后归我！",
						replies: ["那是第一集", "哪一课？我去背", "书不会错，给你吧"],
						right: 1,
						smile: "第二集改了",
					},
					{
						ask: "我不骗你了。我真的三天没吃饭。",
						replies: ["那你多喝点风", "早说呀，分你一口", "全给你，我减肥"],
						right: 2,
						smile: "嘴硬心软",
					},
				],
				lines: {
					41: ["", "森林早报：乌鸦又张嘴，肉又归了狐狸！"],
					45: ["role1", "……算了，难得你说句真话。分你一口！"],
					44: ["role2", "真香……原来说真话，也有肉吃！"],
				},
			},
		),
	};
});
