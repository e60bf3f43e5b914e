/*
 * Builds the scene and the talk for a woman who is hurrying to a toilet and is held up by people
 * along a village road. Pictures and poses are made first, then handed to `stage` for the scenery
 * and figures and to `conversation` for the rounds of question and reply. The two halves meet only
 * through names: a speaker such as `ren_3` must be spelled alike in the things, the bubbles, the
 * voices and the rounds. Two late obstacles are met by dragging, and there a drop sends
 * `TriggerCall` to `Level4200`.
 */
import { Level4200 } from "../../game/subLevelCode4/Level4200";
import {
	breathe,
	comeIn,
	dance,
	doll,
	type HeadName,
	halfOf,
	inStance,
	type Look,
	type Motions,
	motion,
	nod,
	point,
	posing,
	run,
	runOff,
	shake,
	shiver,
	still,
	swing,
	talk,
	think,
	wave,
} from "../kit/figures";
import { across } from "../kit/gradients";
import { icon } from "../kit/icons";
import { villageRoad } from "../kit/places";
import { at, box, disc, hang, line, markup, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { blackboard, bush, cloud, door } from "../kit/things";
import { level } from "../level";
import { banner } from "../scene/banner";
import { animal, moving, person } from "../scene/people";
import { conversation, largeBubbles, replyButtons } from "../scene/replies";
import { stage } from "../scene/stage";
import { tell } from "../scene/steps";
import { nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";
import { accepts, draggable } from "../scene/toolkit";

/**
 * The function returns one object put together from `row`, then `stage`, then `conversation`, so a
 * key that comes from two of them keeps the later value. The names of the people on the way are
 * made from a number in `talker`, which gives `ren_2` to `ren_7`; the list of bubbles counts
 * through the same numbers. `ren8`, without an underscore, is written by hand, because he waits in
 * the outhouse and does not use that helper.
 */
export default level(Level4200, () => {
	// This is the same head and the same clothes as the person `nv` further down, frozen in one
	// stance. Change her dress there and it must change here too, or another woman will seem to
	// look out of the outhouse.
	const asks = inStance(
		doll("woman-red-hair", { clothes: "overalls", top: "yellow", bottom: "sky", face: "worried" }),
		{ face: "worried", handL: [40, 60], handR: [92, 190], lean: -5 },
		1,
	);
	/** She looks out over the lower half of the door, and holds out a hand. */
	const waiting = () =>
		hang(halfOf("woman without paper", asks), 110, 180, 0.54) +
		box(60, 250, 100, 106, "#b9783f", 4) +
		line("M84 254V354M110 254V354M136 254V354", "#8f5a30", 3) +
		box(54, 243, 112, 13, "#8f5a30", 4);
	// Two discs make one clump: the first covers x 6 to 118 and the second 66 to 186, so they
	// overlap by 52 and leave no gap.
	const leaves = picture(
		"leaves before a rope's end",
		190,
		150,
		() => disc(62, 88, 56, "#83b678") + disc(126, 74, 60, "#8cbd80"),
	);
	// The three looks share one size and one frame, so the outhouse stays in place when a motion
	// swaps them. It starts as `taken`, with the toilet sign and a lock; `idle2` shows `free`,
	// which has the sign alone; `peeps` shows `ajar`, where the open door and the waiting woman
	// replace the sign. The look is also part of the picture's name, which keeps the three apart.
	// The door comes after the walls, as later markup paints over earlier markup.
	const outhouse = (look: "free" | "taken" | "ajar") =>
		picture(`outhouse ${look}`, 220, 360, () =>
			[
				across(
					[
						[0, "#cf9a62"],
						[1, "#9a6a3c"],
					],
					(fill) => box(14, 60, 192, 300, fill, 6),
				),
				line("M46 66V356M78 66V112M142 66V112M174 66V356", "#8f6038", 4),
				shape("M-8 76L110 -4L228 76L220 92L110 18L0 92z", "#7a4a21"),
				shape("M0 74L110 0L110 14L8 86z", "#a5683a"),
				shape("M110 92q-17 -20 -28 -2q-4 14 28 30q32 -16 28 -30q-11 -18 -28 2z", "#6b3f20"),
				at(56, 110, markup(door({ width: 108, height: 246, open: look === "ajar" }))),
				look === "ajar" ? waiting() : at(84, 140, markup(icon("toilet", 52))),
				look === "taken" ? at(88, 200, markup(icon("locked", 44))) : "",
			].join(""),
		);
	/** It can be seen from afar, unlike what it points to. */
	const signpost = picture(
		{ name: "signpost to the toilet", tells: true },
		290,
		560,
		() =>
			box(168, 20, 22, 540, "#8f5f3c", 6) +
			shape("M0 92L70 26H280V158H70z", "#7a4a2c") +
			shape("M12 92L75 34H272V150H75z", "#e3b273") +
			at(78, 38, markup(icon("toilet", 104))) +
			at(178, 50, markup(icon("dashing-away", 84))),
	);
	// One slate serves both easels. It is 140 high while the legs start at 130, so it has to be
	// drawn after them to cover their upper ends.
	const slate = blackboard({ width: 190, height: 140 });
	/** It stands on legs beside the road. */
	const easel = (name: string, written: () => string) =>
		picture(
			name,
			190,
			240,
			() => line("M40 130L22 236M150 130L168 236M95 130V214", "#9a6238", 11) + markup(slate) + written(),
		);
	// Nothing is written yet, so `written` gives an empty string and adds no markup. This is how
	// the board stands at first.
	const board = easel("blackboard on legs", () => "");
	// The same easel with chalk on it, shown by the board's `idle2`. Size and legs match the empty
	// one, so only the writing seems to appear. The ice cream fills x 14 to 94, and the price
	// follows to its right: first the currency sign, centred on 112, then a nought, centred on
	// 154.
	const offer = easel(
		"free ice cream",
		() =>
			at(14, 28, markup(icon("soft-ice-cream", 80))) +
			// It costs nothing.
			line("M98 44L112 62L126 44M112 62V96M98 70H126M98 82H126", "#ffffff", 6) +
			line("M154 46C134 46 134 94 154 94C174 94 174 46 154 46z", "#ffffff", 7),
	);

	// The white stroke is thinner than the grey one, 18 against 24, and lies 2 higher. That leaves
	// about 5 of grey below and 1 above, which reads as a shadow on the underside. The chalk
	// starts hidden, and the blackboard accepts it under the drag name `fen_bi`.
	const chalk = picture(
		"chalk",
		90,
		50,
		() => line("M16 30L74 22", "#c9d3de", 24) + line("M16 28L74 20", "#ffffff", 18),
	);
	/** Bent over her belly, in a hurry, and never still. */
	const bursting = (speaks: boolean) =>
		motion(1, {}, (share, _, length) => ({
			lean: 15,
			head: -6,
			crouch: 24,
			up: 9 * Math.abs(swing(share, length, 0.5)),
			x: 4 * swing(share, length, 1),
			legL: -26,
			legR: 30,
			handL: [16, 52],
			handR: [22, 58],
			free: { glance: "up left", fixed: true },
			talking: speaks && swing(share, length, 0.34) > -0.1,
		}));
	// The dog carries this in both `come` and `waits`. Sharing one picture keeps the roll from
	// changing size when he stops walking.
	const paper = icon("roll-of-paper", 110);

	/** The first one has her for himself: so much farther on are all others. */
	const LATER = 300;
	/** Somebody who stands in the way, at the next place of the road: on this side of it, or on the other one. */
	const talker = (number: number, head: HeadName, look: Look, motions: Motions = {}) =>
		person(`ren_${number}`, head, look, {
			idle: posing(
				{
					handL: number % 2 ? [70, 40] : [60, 34],
					handR: [number % 2 ? 44 : 36, number % 2 ? 112 : 122],
					lean: -12,
					head: -4,
					legR: 10,
				},
				{ watches: "up right", face: "friendly", mouth: "grin" },
			),
			idle2: talk,
			go: runOff({ side: "left" }),
			...motions,
		})
			.at(
				375 - 230 * (number - 2) - (number > 3 ? LATER : number > 2 ? LATER + 44 : 170),
				number % 2 ? -192 : -222,
			)
			.scaled(number > 2 ? 1 : 1.16);

	// Whatever belongs to the road sits in the group `bj`, while `nv` stands outside it, so
	// shifting the group carries the road past her. Inside the group, talkers 2 to 7 come out at x
	// 205, -199, -385, -615, -845 and -1075. The outhouse, the board, the dog and `ren8` subtract
	// `LATER` as well; anything new beyond the first talker must do the same to keep its distance.
	// In the rounds, a hint quotes the label of the reply to pick, so the two have to be changed
	// together.
	return {
		row: {
			configId: 4200,
			levelName: "十万火急",
			title: "肚子造反了！\n一路上，千万别聊起来",
			time: 240,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		...stage({
			place: villageRoad({ seed: 2 }),
			things: [
				group(
					"bj",
					thing("", villageRoad({ seed: 2, width: 2900, without: ["fence"] })).at(-500, 0),
					thing("", cloud({ width: 330, height: 120 })).at(592, 668),
					thing("", cloud({ width: 230, height: 84 })).at(250, 590),
					// The village lies behind a hedge.
					[70, 232, 716].map((x, i) =>
						thing("", bush({ width: 250, height: 124, color: i % 2 ? "#74b862" : "#68ab5a" })).at(x, -124),
					),
					// So far, still.
					nearer(thing("", signpost).at(205, 128), 1.1, -175),
					moving("ce_suo", outhouse("taken"), {
						idle2: still({ shows: outhouse("free") }),
						peeps: still({ shows: outhouse("ajar") }),
					})
						.at(-1358 - LATER, -220)
						.scaled(1.22),
					accepts(
						moving("hei_ban", board, { "4200_32": shake(), idle2: still({ shows: offer }) }).at(
							-1001 - LATER,
							-215,
						),
						"fen_bi",
						[tell(Level4200, "TriggerCall")],
						{ onlyOnce: false },
					),
					accepts(
						animal(
							"gou",
							"dog",
							{ size: 240 },
							{
								go: runOff({ side: "left", thing: icon("pile-of-poo", 90) }),
								come: comeIn({ thing: paper }),
								waits: breathe({ thing: paper }),
							},
						).at(-1025 - LATER, -215),
						"bian_bian",
						[tell(Level4200, "TriggerCall")],
						{ onlyOnce: false },
					),
					person("ren8", "man-beard", { top: "navy" }, { idle: shiver(), go: runOff({ face: "happy" }) })
						.at(-1215 - LATER, -215)
						.scaled(0.92)
						.hidden(),
					// The worst day for it.
					group(
						"festival",
						banner("泼水节快乐", -795, 690),
						// Its rope is tied to the tree.
						thing("", leaves).at(-140, 800),
					),
					talker(7, "man-police-officer", { clothes: "uniform" }, { idle3: wave({ speed: 1.5 }) }),
					talker(
						6,
						"man-curly-hair",
						{ clothes: "robe", top: "purple", holds: icon("guitar", 150), holdsIn: "left" },
						{ idle: nod({ length: 1.6 }), idle2: dance() },
					),
					talker(
						5,
						"girl",
						{ clothes: "uniform", top: "sky", holds: icon("notebook", 100) },
						{ idle2: think() },
					),
					talker(
						4,
						"old-man",
						{ clothes: "tunic", top: "grey", holds: icon("luggage", 130), holdsIn: "left" },
						{ idle: posing({ handR: [70, 96], lean: -6 }, { looks: "right" }), idle2: point() },
					),
					talker(3, "man-blonde-hair", {
						clothes: "sporty",
						top: "orange",
						holds: icon("sports-medal", 110),
					}),
					talker(
						2,
						"old-woman",
						{ clothes: "apron", top: "red", holds: icon("steaming-bowl", 120) },
						{
							idle: posing(
								{ handR: [84, 124], handL: [60, 34], lean: -6, head: -4 },
								{ watches: "right", mouth: "grin", thing: icon("steaming-bowl", 130) },
							),
							idle2: posing(
								{ handR: [84, 124], handL: [60, 34], lean: -6 },
								{ watches: "right", talks: true, thing: icon("steaming-bowl", 130) },
							),
						},
					),
					draggable(
						thing("bian_bian", icon("pile-of-poo", 110))
							.at(-850 - LATER, -180)
							.hidden(),
						"bian_bian",
					),
					draggable(
						thing("fen_bi", chalk)
							.at(-1030 - LATER, -94)
							.hidden(),
						"fen_bi",
					),
				).at(-420, 0),
				nearer(
					person(
						"nv",
						"woman-red-hair",
						{ clothes: "overalls", top: "yellow", bottom: "sky", face: "worried" },
						{
							idle: bursting(false),
							talk: bursting(true),
							runs: run({ side: "left" }),
							"4200_33": shiver({ face: "sobbing" }),
						},
						{ worse: { face: "scared" }, worst: { face: "tearful" } },
					)
						.at(272, -244)
						.scaled(1.32),
					// Any larger, and she would hide whoever stops her.
					1,
				),
			],
			bubbles: ["nv", "gou", "ren8", ...[2, 3, 4, 5, 6, 7].map((i) => `ren_${i}`)],
			bubbleLook: largeBubbles,
			beside: [replyButtons(Level4200)],
		}),
		...conversation(new Level4200().jsonArr, {
			voices: {
				nv: "woman",
				gou: "animal",
				ren_2: "oldWoman",
				ren_3: "man",
				ren_4: "oldMan",
				ren_5: "girl",
				ren_6: "singer",
				ren_7: "man",
				ren8: "man",
			},
			replies: "nv",
			rounds: [
				{
					ask: [["ren_2", "姑娘！吃了吗？"]],
					replies: [
						["还没呢", "还没呢……", ["ren_2", "走！上我家，八个菜！"]],
						["吃了，您呢", "吃了，您呢？", ["ren_2", "我呀，早上喝的粥，中午呢……"]],
						["吃太多了", "吃了！就是吃太多了！", ["ren_2", "哎哟，那快走走，消消食！"]],
					],
					hint: "选“吃太多了”",
				},
				{
					ask: [["ren_3", "美女！游泳健身，了解一下？"]],
					replies: [
						["多少钱？", "多……多少钱？", ["ren_3", "坐下，我慢慢给您算！"]],
						["没看我正练着", "没看我正练着吗？冲刺！", ["ren_3", "这速度！冠军，您先请！"]],
						["我又不胖", "我又不胖！", ["ren_3", "来，上秤看看！"]],
					],
					hint: "选“没看我正练着”，接着冲",
				},
				{
					ask: [["ren_4", "闺女，火车站怎么走啊？"]],
					replies: [
						["我带您去", "我带您去……", ["ren_4", "好孩子！也就二十里路。"]],
						["哪个火车站", "哪个火车站？", ["ren_4", "这个说来话长，一九五八年……"]],
						["跟着那个人", "跟着前面那个人！", ["ren_4", "哦！小伙子，等等我——"]],
					],
					hint: "选“跟着那个人”",
				},
				{
					ask: [["ren_5", "姐姐，最后一道题我不会！"]],
					replies: [
						["选A！", "选A！", ["ren_5", "你都没看……真的是A！"]],
						["哪一道？", "哪一道？", ["ren_5", "第一道到第九十九道。"]],
						["先画辅助线", "先……画一条辅助线……", ["ren_5", "画哪儿？你别抖呀。"]],
					],
					hint: "选“选A！”，蒙得快",
				},
				{
					ask: [["ren_6", "送你一首《大河》！哗啦啦啦——"]],
					replies: [
						["唱《沙漠》吧", "别！唱《沙漠》吧！", ["ren_6", "黄沙……滚滚……我得喝口水去。"]],
						["唱吧唱吧", "你唱吧……", ["ren_6", "哗啦啦啦——哗啦啦啦——"]],
						["换《瀑布》", "换……换一首《瀑布》？", ["ren_6", "飞流——直下——三千尺！"]],
					],
					hint: "选“唱《沙漠》吧”，别提水",
				},
				{
					ask: [["ren_7", "站住！跑这么快，去哪儿？"]],
					replies: [
						["去开会", "去……去开会。", ["ren_7", "什么会？从头说说。"]],
						["厕所！", "厕所！再问就来不及了！", ["ren_7", "全体注意！让——路——！"]],
						["随便走走", "随便走走……", ["ren_7", "那陪我走走，我也闷。"]],
					],
					hint: "选“厕所！”，实话最快",
				},
				{
					ask: [
						["nv", "到了！可是有只狗守着路……"],
						["nv", "它只闻地上，不听人话……汪汪？"],
					],
					replies: ["汪"],
					hint: "别说话，把地上那坨拖给狗",
				},
				{
					ask: [["nv", "门锁着，里面有人！谁能把他请出来？"]],
					replies: [],
					hint: "粉笔拖到黑板上，写个好消息",
				},
			],
			lines: {
				1: ["nv", "不该吃那十串烤生蚝……厕所！厕所在哪儿！"],
				46: ["ren8", "什么？隔壁冰淇淋免费？……我这就出来！"],
				47: ["nv", "来不及了……新裤子啊！"],
				48: ["nv", "呼————活过来了。……咦，纸呢？"],
				49: effect("fart", "4200_late"),
				51: ["gou", "汪！"],
			},
		}),
	};
});
