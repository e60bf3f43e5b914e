/*
 * Builds a conversation level at a bus stop: a man answers his mother on the phone while the woman
 * beside him hears only his side and may take it personally. Eight rounds hold the questions and
 * the possible replies, and a matching row of pictures shows what each question is about. The
 * returned object passes replyScene the things, bubbles, voices, rounds and numbered lines. Names
 * such as nv and nan tie these tables together, so a renamed person must be renamed in all of
 * them.
 */
import { Level8016 } from "../../game/subLevelCode8/Level8016";
import {
	adore,
	beHit,
	breathe,
	hit,
	kneel,
	laugh,
	phone,
	portrait,
	posing,
	shock,
	sleep,
	sweat,
	talk,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { busStation } from "../kit/places";
import { at, box, markup, picture } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { card } from "../kit/ui";
import { level } from "../level";
import { moods, person } from "../scene/people";
import { largeBubbles } from "../scene/replies";
import { replyScene } from "../scene/replyScene";
import { bubble } from "../scene/stage";
import { higher, nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";
import { words } from "../scene/words";

/**
 * SENT runs in step with the rounds further down: pig's head, dog, flowered shirt, briefcase for
 * the salesman, wedding, hen, the promised introduction, and last a portrait of the girl. That is
 * 2 + 1 + 4 + 1 = 8 pictures for 8 rounds, so a round added, removed or moved needs the same done
 * here. The cards lie on one another and are hidden singly, and so is their group: a picture is
 * seen only when both its card and the group are shown.
 */
export default level(Level8016, () => {
	/** It has as many flowers as the frock beside him. */
	const flowered = picture(
		"flowered shirt",
		108,
		108,
		() =>
			markup(icon("t-shirt", 108)) +
			[
				[30, 34],
				[56, 46],
				[32, 66],
				[54, 76],
			]
				.map(([x, y]) => at(x, y, markup(icon("cherry-blossom", 24))))
				.join(""),
	);
	/** What his mother talks about, question by question. */
	const SENT = [
		...(["pig-face", "dog-face"] as const).map((what) => icon(what, 108)),
		flowered,
		...(["briefcase", "wedding", "chicken", "heart-with-arrow"] as const).map((what) => icon(what, 108)),
		portrait("woman", 116),
	];

	// The upper end of the post is covered by the timetable: centred on 140, the post reaches 140
	// + 315 = 455, and the timetable centred on 390 covers 302 to 478. Timetable, web and spider
	// carry the same 110, which keeps them together.
	const post = picture(
		"post of the timetable",
		44,
		630,
		() => box(12, 0, 20, 624, "#4b5873") + box(12, 0, 7, 624, "#7d8799") + box(0, 614, 44, 16, "#3d4860", 6),
	);
	/** It shows when the next bus comes. */
	const timetable = picture(
		"timetable",
		320,
		176,
		() => box(0, 0, 320, 176, "#4b5873", 16) + box(12, 12, 296, 152, "#2b2833", 8),
	);

	/** His mother, at the other end. */
	const caller = () =>
		thing("ma", card(140, 140))
			.at(-300, 484)
			.scaled(0.84)
			.holding(thing("", portrait("old-woman", 120)))
			.hidden();

	// The talk relies on the looks. The mother describes a purple frock and the woman expects
	// green clothes, so those colours must stay; her flowers and ribbon are what the replies about
	// shirt and dog seem to be aimed at. The last round differs: it has one reply, and a hint to
	// drag the flower, listed under uses as hua, to the woman. The bus is not hidden. It is 780
	// wide and centred on 960, so it starts at 570, to the right of everybody.
	return {
		row: {
			configId: 8016,
			levelName: "别误会，我在打电话",
			title: "旁边的姑娘听不见电话\n别让她以为你在说她！",
			time: 0,
			tipType: "C",
		},
		...replyScene(Level8016, {
			// The evening sun would look out behind his head like a cap.
			place: busStation({ time: "dusk", ownSun: true }),
			things: [
				thing("", post).at(190, 140),
				higher(
					thing("", timetable)
						.at(190, 390)
						.holding(
							words("下一班", 40, [240, 54], 0xffd24a).at(0, 34),
							words("明天吧", 56, [240, 70], 0xff8a5c).at(0, -26),
						),
					110,
				),
				// So long has nothing come.
				higher(thing("", icon("spider-web", 104)).at(300, 452), 110),
				higher(thing("", icon("spider", 64)).at(300, 452), 110),
				person(
					"tutou",
					"man-bald",
					{ clothes: "shirt", top: "grey", build: "fat", pose: "sits", hat: icon("nest-with-eggs", 120) },
					{ idle: sleep, say: shock, misses: shock },
				)
					.at(10, -166)
					.scaled(0.74)
					.hidden(),
				nearer(
					person(
						"nan",
						"man-curly-hair",
						{ clothes: "shirt", top: "green" },
						{
							idle: phone({ face: "plain" }),
							say: phone({ face: "worried" }),
							idle_dianhua: phone({ face: "happy" }),
							idle_dui: phone({ face: "happy", length: 1.4 }),
							idle_cuo: beHit,
							"8016_42": kneel({ thing: icon("tulip", 110), face: "shy" }),
							laughs: laugh,
						},
					)
						.at(-188, -215)
						.scaled(1.06),
					1.02,
				),
				nearer(
					person(
						"nv",
						"woman",
						{ clothes: "frock", top: "purple", pattern: "flowers", hat: icon("ribbon", 90) },
						{
							idle: posing(
								{ handL: [70, 44], handR: [70, 44], lean: 4, head: 3, legR: 12 },
								{ face: "cross", watches: "left" },
							),
							say: talk,
							wrong: breathe({ face: "shocked" }),
							idle_han: sweat({ length: 1.2 }),
							shy: adore,
							idle_dianhua: phone,
							idle_8016_81: hit({ thing: icon("handbag", 120), length: 1, side: "left" }),
							laughs: laugh,
						},
						{ ...moods("angry"), given: { holds: icon("tulip", 110), holdsIn: "left" } },
					)
						.at(246, -215)
						.scaled(1.15),
					1.02,
				),
				caller(),
				group(
					"sent",
					SENT.map((what) => thing("", card(140, 140)).holding(thing("", what)).hidden()),
				)
					.at(-172, 484)
					.scaled(0.84)
					.hidden(),
				thing("bus", icon("bus", 780)).at(960, -90),
			],
			// It hangs low enough for the short phones, and his face is under it.
			bubbles: [bubble("ma", -290, 412, { ...largeBubbles, below: true })],
			uses: { hua: { look: icon("tulip", 100), at: [-316, -195], onto: ["nv", "nan"] } },
			voices: { ma: "oldWoman", nan: "man", nv: "woman", tutou: "oldMan" },
			asks: "ma",
			replies: "nan",
			rounds: [
				{
					ask: "儿子，冰箱里那个猪头，怎么办？",
					replies: [
						["这猪头真丑", "这猪头，长得真丑！"],
						["妈，等我回来弄", "妈，放着，我回来弄！"],
						["先把耳朵切了", "先把那两只耳朵切了！"],
					],
					smile: "猪头不着急",
				},
				{
					ask: "楼下的小花狗，是不是又胖了？",
					replies: [
						["嗯，妈说得对", "嗯嗯，妈，你说得对！"],
						["妈，它胖成球了", "妈，都胖成球了，还戴蝴蝶结！"],
						["快牵走，别咬我", "快把她牵走！别咬着我！"],
					],
					smile: "小花狗不服",
				},
				{
					ask: "妈给你寄的花衣服，好看吧？",
					replies: [
						["妈，像条床单", "妈，土死了！像条床单！"],
						["谁穿谁丢人", "这种花，谁穿谁丢人！"],
						["谢谢妈，真好看", "谢谢妈！这花真好看！"],
					],
					smile: "花得很稳重",
				},
				{
					ask: "门口来了个推销的，赶不走！",
					replies: [
						["关好门，别理他", "关好门，别理他！"],
						["离我远点！", "你就说：离我远点！"],
						["妈，不像好人", "妈，一看就不像好人！"],
					],
					smile: "再敲也不开",
				},
				{
					ask: "隔壁小胖今天结婚啦！",
					replies: [
						["恭喜小胖", "恭喜小胖！包个红包！"],
						["妈，这也有人要？", "妈，长成这样，也有人要？！"],
						["早知道我先下手", "早知道，我就先下手了！"],
					],
					smile: "红包先欠着",
				},
				{
					ask: "咱家那只老母鸡，不下蛋了。",
					replies: [
						["妈，腿粗好炖汤", "妈，腿那么粗，炖汤正好！"],
						["这么老，没用了", "都这么老了，没用了！"],
						["留着陪你聊天", "留着吧，陪你聊聊天！"],
					],
					smile: "它也爱听",
				},
				{
					ask: "对了！妈给你介绍了个姑娘！",
					replies: [
						["我不要，太凶了", "我不要！一看就凶！"],
						["妈，她叫什么？", "妈，她叫什么名字？"],
						["先看看牙口", "先看看牙口好不好！"],
					],
					smile: "耳朵竖起来了",
				},
				{
					ask: "叫小红！也在等车，穿紫裙子！",
					replies: [["妈，这儿没有姑娘！", "妈，你弄错了，这儿没有姑娘！"]],
					hint: "树下的花，拖给穿紫裙子的姑娘",
				},
			],
			lines: {
				31: ["nv", "咦？我妈也说，等个穿绿衣服的傻小子！"],
				34: ["nv", "喂？妈，见到了。嗯……是有点傻。"],
				35: ["nv", "你——说——谁——呢？！"],
				37: ["tutou", "我的车——！！"],
				36: ["nan", "这车，怎么还不来？"],
				1001: effect("phone", "8016_phone"),
				1002: effect("slap", "8016_slap"),
				1003: effect("horn", "8016_bus"),
			},
		}),
	};
});
