/*
 * Sets up a scene in which a man keeps asking where his things are and a woman answers with one of
 * three replies. Pictures are built first and then placed in the scene by name; the rounds, voices
 * and numbered lines refer back to those names. Things called `lost` plus a number start hidden,
 * and the number is the place of the question they belong to. The phone has no such thing, for he
 * holds it from the start, and the kiss of the tenth question has its own name. The eleventh round
 * has no replies but a hint: the torch must be dragged onto the door.
 */
import { Level8030 } from "../../game/subLevelCode8/Level8030";
import { byHandle } from "../kit/byHandle";
import { combined } from "../kit/combined";
import { adore, breathe, cheer, laugh, nod, posing, rage, shake, shock, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { room } from "../kit/places";
import { at, box, disc, hang, line, markup, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { swaddled } from "../kit/swaddled";
import { door, lamp, painting, plant } from "../kit/things";
import { level } from "../level";
import { wearing } from "../scene/landing";
import { motto } from "../scene/motto";
import { moods, moving, person } from "../scene/people";
import { replyScene } from "../scene/replyScene";
import { twoLooks } from "../scene/stage";
import { higher } from "../scene/tall";
import { group, thing } from "../scene/thing";
import { taps } from "../scene/toolkit";

/**
 * The pictures come before the returned object because it reads them as constants. One door is
 * spelled out in three places, as `door1`, `door2` and inside `weldedDoor`, each time 270 by 480
 * in the same colour. Change them together, or the door will seem to jump or change its paint when
 * one takes the place of another.
 */
export default level(Level8030, () => {
	// Two other pictures build on this one, the tied hair and the sling with a tie, so a new
	// outline or size shows in both. In the hair it is first moved by -35, half its width of 70,
	// which puts its middle on the point about which it is then enlarged 1.45 times and turned by
	// 6.
	const tie = picture(
		"necktie",
		70,
		130,
		() =>
			shape("M22 4H48L42 30L58 104L35 126L12 104L28 30z", "#3f7fe0") +
			line("M22 64L46 46M17 92L52 66", "#cfe0ff", 7),
	);
	/** Her hair is tied up with it, and the long end hangs down at the side. */
	const tiedHair = picture(
		"hair tied with a necktie",
		230,
		290,
		() =>
			line("M18 84Q50 36 115 34T212 84", "#2f66c4", 22) +
			line("M22 80Q52 34 115 31T208 80", "#5b93ec", 9) +
			at(24, 84, at(-35, -12, markup(tie)), 1.45, 6) +
			shape("M4 62H46L50 96Q24 106 0 96z", "#2f66c4") +
			line("M12 68L38 92", "#cfe0ff", 6),
	);
	/** It carries whoever sits on his back. */
	const sling = picture(
		"sling",
		130,
		130,
		() =>
			// A long cloth, gathered on his shoulder and spread at his hip.
			shape("M10 10Q20 -2 40 2Q62 54 116 84Q120 104 112 126Q38 92 10 10z", "#6fb6e6") +
			line("M20 10Q46 76 110 112M32 8Q58 64 112 96", "#4a93c8", 4) +
			line("M26 8Q52 70 111 104", "#a9d9f5", 4),
	);
	// The man's usual outfit already fills `wears` with the sling, and his `tie` look fills the
	// same key. A key holds one value, so the look needs a picture that has both; with the necktie
	// alone it would not mention the sling that carries the baby.
	const both = combined(sling, [tie, -4, 0]);
	/** The cloth runs on round the baby: only the head looks out. */
	const inSling = picture(
		"baby in a sling",
		170,
		200,
		() =>
			at(24, 4, markup(swaddled("#f6d98a"))) +
			shape("M8 60Q50 122 158 84Q168 150 124 186Q86 204 52 182Q8 150 8 60z", "#6fb6e6") +
			line("M10 66Q54 128 156 90M26 112Q78 152 146 122M46 156Q86 176 130 158", "#a9d9f5", 6),
	);
	/** Its crook is over the frame, like a bat's foot. */
	const hangingUmbrella = picture(
		"umbrella that hangs by its crook",
		110,
		240,
		() =>
			line("M30 44V26Q30 8 46 8Q62 8 62 26V70", "#8a5a35", 11) +
			shape("M62 54Q92 96 100 168L82 156L70 176L60 158L46 176L38 156L20 168Q30 96 62 54z", "#6f4fc0") +
			shape("M62 54Q66 100 60 158L46 176L38 156Q48 96 62 54z", "#8f70dc") +
			line("M61 170V206", "#8a5a35", 7),
	);
	/** Steel straps hold it for good, and the seam still glows. */
	const weldedDoor = picture("door welded shut", 290, 480, () => {
		// Gives the markup of one strap whose upper edge is at `y`. The glowing bolts sit at `y +
		// 20`, the middle of its height of 40, and 16 in from either end of the width of 290.
		// `strap(110)` thus covers 110 to 150 with bolts at 130. The `join` matters: an array
		// added to a string would put commas into the markup.
		const strap = (y: number) =>
			box(0, y, 290, 40, "#6d7888", 8) +
			box(4, y + 4, 282, 14, "#aab4c2", 6) +
			[16, 274].map((x) => disc(x, y + 20, 15, "#ff8a2e") + disc(x, y + 20, 8, "#ffe9a0")).join("");
		// Runs up the left side, over the top and down the right, and leaves the threshold open.
		// It is drawn three times, widest first: 18, 10 and 4. That leaves a grey rim of 4 on
		// either side and an orange one of 3 round the bright core; in the reverse order the grey
		// would cover all. The straps come last and lie across it. The door, 270 wide, is centred
		// on 145, so it reaches from 10 to 280 and the seam at 16 and 274 runs just inside its
		// edges.
		const seam = "M16 474V8H274V474";
		return (
			hang(door({ width: 270, height: 480, color: "#c0643c" }), 145, 240) +
			line(seam, "#5a6170", 18) +
			line(seam, "#ff8a2e", 10) +
			line(seam, "#ffe9a0", 4) +
			strap(110) +
			strap(320)
		);
	});
	// Returns bare markup and not a picture, so that the mask on her face and the one in the kit
	// on the floor are the same drawing. The green glass lies 6 inside its dark frame on all
	// sides, and the glints go on last.
	const visor = () =>
		shape("M12 22Q70 -12 128 22L124 104Q112 152 70 164Q28 152 16 104z", "#39414f") +
		shape("M22 28Q70 0 118 28L116 52H24z", "#5a6577") +
		box(26, 54, 88, 44, "#1a1f28", 8) +
		box(32, 60, 76, 32, "#2f8f5a", 5) +
		line("M42 84L60 66M56 86L72 68", "#a6ecc0", 5);
	// Takes the function itself, not its result. In the scene it is the hidden thing `visor`,
	// given to `wearing` together with the woman, so its place is counted from her and not from
	// the room.
	const mask = picture("welding mask", 140, 166, visor);
	// Starts at x 0 and lies evenly about y 0, so it can be set straight on a nozzle. The burner's
	// nozzle ends at x 110 and spans y 9 to 31; `at(110, 20, ...)` therefore puts the flame at the
	// middle of its mouth. Its tip is 74 further on, at 184, just within the torch's width of 186.
	// A longer flame needs a wider picture, here and in the kit.
	const flame = () =>
		shape("M0 -13Q40 -22 74 0Q40 22 0 13z", "#3f8cff") + shape("M0 -7Q24 -11 44 0Q24 11 0 7z", "#e8f6ff");
	/** A bottle of gas with a bent nozzle. */
	const burner = () =>
		box(6, 58, 54, 100, "#f2b52c", 14) +
		box(14, 66, 12, 84, "#ffdc7d", 6) +
		box(6, 94, 54, 26, "#d8452f") +
		box(18, 40, 30, 22, "#4b4f5c", 5) +
		line("M33 42V30Q33 20 46 20H92", "#8a93a3", 13) +
		box(86, 9, 24, 22, "#b98a3a", 4) +
		at(110, 20, flame());
	// What she holds in her `torch` look. The entry `torch` under `uses` is another thing with the
	// same name: it shows the kit and is what the player drags.
	const torch = byHandle(picture("welding torch", 186, 160, burner), -0.32, 0.18);
	// The burner starts at 118 and its flame ends at 118 + 184 = 302, within the width of 304. The
	// mask reaches to 128 and the bottle begins at 124, so they overlap a little, with the bottle
	// in front because it is added later.
	const weldingKit = picture(
		"welding torch with its mask",
		304,
		170,
		() => at(0, 4, visor()) + at(118, 8, burner()),
	);
	// All rays start at the centre, 100, 100, yellow ones mostly upwards and orange ones
	// downwards. The two discs come after them and hide the place where the lines meet. In the
	// scene the picture lies over the door and its idle movement is a quick shake.
	const sparks = picture(
		"sparks",
		200,
		200,
		() =>
			line("M100 100L20 40M100 100L60 8M100 100L134 6M100 100L188 60M100 100L192 130", "#ffd24a", 8) +
			line("M100 100L150 190M100 100L92 196M100 100L34 170M100 100L6 108", "#ff9a2e", 8) +
			disc(100, 100, 36, "#ffe9a0") +
			disc(100, 100, 22, "#ffffff"),
	);
	// Makes one heart with a whole and a broken look under one name, so its state can change
	// without a second thing in the scene. The two calls are 85 apart and the icons are 80 wide,
	// which leaves a gap of 5; keep that in mind if a third is added.
	const heartAt = (name: string, x: number) =>
		higher(twoLooks(name, icon("red-heart", 80), icon("broken-heart", 80)).at(x, 485), 90);

	// Later things stand in front of earlier ones, so the order of `things` counts: the briefcase
	// comes before the cat that treads on it, and the key after the cat whose neck it hangs on.
	// The hat shares its x of -84 with the lamp that wears it, so move the two together. `asks`
	// and `replies` name the speakers once, which lets a round give its question as plain text. A
	// reply pairs a short choice with the full sentence. Under `lines`, the low numbers are speech
	// with its speaker and those from 1002 on are sounds.
	return {
		row: {
			configId: 8030,
			levelName: "又忘了什么",
			title: "老公出门，又忘了东西！\n找一找，告诉他在哪儿",
			time: 0,
			tipType: "C",
		},
		...replyScene(Level8030, {
			place: room({ wall: "#d9ecd0", floor: "#c9976b" }),
			things: [
				motto("丢三落四", "old"),
				thing("", painting({ width: 200, height: 190, motif: "heart" })).at(-250, 405),
				thing("lost7", hangingUmbrella).at(-124, 396).hidden(),
				heartAt("life", 240),
				heartAt("life1", 325),
				thing("", lamp({ height: 430 })).at(-84, 59),
				thing("lost4", icon("top-hat", 110)).at(-84, 296).hidden(),
				taps(
					group(
						"door",
						moving("door1", door({ width: 270, height: 480, color: "#c0643c" }), {
							qiaomen: shake({ length: 0.6 }),
						})
							.at(0, -240)
							.hidden(),
						thing("door2", door({ width: 270, height: 480, color: "#c0643c", open: true })),
						thing("door3", weldedDoor).hidden(),
					)
						.size(270, 480)
						.at(215, 74)
						.scaled(1.1),
					Level8030,
					"staysShut",
					"",
					{ anyhow: true },
				),
				group(
					"nan",
					thing("lost9", inSling).at(-98, 262).turned(14).scaled(1.42),
					wearing(
						person(
							"nan",
							"man",
							{ clothes: "suit", top: "navy", holds: icon("mobile-phone", 80), wears: sling },
							{
								idle: posing(
									{ handL: [60, 40], handR: [70, 98], lean: -3 },
									{ watches: "left", talks: true },
								),
								departs: posing(
									{ handL: [60, 40], handR: [92, 190], lean: -3, head: -5 },
									{ face: "happy", talks: true, thing: null },
								),
								idle_1: posing({ handL: [60, 40], handR: [84, 54], lean: -3 }, { watches: "left" }),
								idle_dui: cheer({ length: 0.9 }),
								loves: adore,
								rages: rage,
								right: nod({ length: 1.2 }),
								wrong: breathe({ face: "pondering" }),
							},
							{
								hat: { hat: icon("top-hat", 160) },
								tie: { wears: both },
								shoes: { shoes: "white" },
								umbrella: { holds: icon("closed-umbrella", 120), holdsIn: "left" },
								case: { holds: icon("briefcase", 120), holdsIn: "left" },
								...moods("angry", "sad"),
							},
						),
						thing("kiss", icon("kiss-mark", 40)).at(25, 288).turned(-16).hidden(),
						thing("glasses", icon("glasses", 120)).at(0, 342).hidden(),
						thing("lost2", icon("glasses", 104)).at(-20, 388).turned(-4).hidden(),
					),
				)
					.size(190, 420)
					.anchor(0.5, 0)
					.at(170, -205)
					.scaled(1.28),
				wearing(
					person(
						"nv",
						"woman",
						{ clothes: "tunic", top: "orange", hair: "brown" },
						{
							idle: posing(
								{ handL: [-128, 108], handR: [150, 196], lean: -9, head: -4 },
								{ face: "shocked", watches: "right" },
							),
							say: talk,
							struck: shock({ length: 0.8 }),
							welds: posing({ handL: [60, 60], handR: [80, 130], lean: 4 }, { watches: "right" }),
							laughs: laugh,
						},
						{ torch: { holds: torch } },
					),
					thing("visor", mask).at(0, 300).hidden(),
					thing("bolt", icon("high-voltage", 130)).at(0, 440).hidden(),
				)
					.at(-225, -215)
					.scaled(1.2),
				moving("sparks", sparks, { idle: shake({ length: 0.3 }) })
					.at(150, -30)
					.hidden(),
				// It stands before her, so that one sees what grows in it.
				thing("", plant({ height: 170 })).at(-312, -125),
				thing("lost6", icon("running-shoe", 110)).at(-306, -46).hidden(),
				thing("lost5", tiedHair).at(-184, 120).scaled(1.2).hidden(),
				thing("lost8", icon("briefcase", 150)).at(0, -184).hidden(),
				thing("cat", icon("cat", 150)).at(4, -86).hidden(),
				thing("lost1", icon("key", 66)).at(-42, -108).hidden(),
			],
			uses: { torch: { look: weldingKit, at: [-60, -330], onto: "door", hidden: true } },
			voices: { nan: "man", nv: "woman" },
			asks: "nan",
			replies: "nv",
			rounds: [
				{
					ask: "老婆！我的钥匙呢？",
					replies: [
						["在猫脖子上", "挂在猫脖子上，它当铃铛了。"],
						["在鱼缸里", "在鱼缸里……咱家没有鱼缸？"],
						["被你吃了", "早饭那么脆，你没觉得奇怪？"],
					],
					smile: "猫很配合",
				},
				{
					ask: "我的眼镜呢？什么都看不清！",
					replies: [
						["在你头顶上", "在你头顶上！"],
						["在你鼻子上", "不就在你鼻子上吗？咦，没有。"],
						["先戴上再找", "你先戴上眼镜，再慢慢找！"],
					],
					smile: "往上摸",
				},
				{
					ask: "手机！我的手机呢？",
					replies: [
						["在洗衣机里", "在洗衣机里，正甩干呢。"],
						["它先去上班了", "它等不及，自己先去上班了。"],
						["你正拿着呢", "你手里拿的，是黄瓜吗？"],
					],
					smile: "那你打给它",
				},
				{
					ask: "我的礼帽去哪儿了？",
					replies: [
						["被风吹走了", "昨晚风大，吹到月亮上了。"],
						["落地灯戴着呢", "落地灯戴着呢，比你还帅！"],
						["炖汤了", "我当蘑菇，炖汤了。"],
					],
					smile: "比你戴着帅",
				},
				{
					ask: "领带！没有领带，不能开会！",
					replies: [
						["扎我头发了", "扎我头发上了，好看吗？"],
						["煮进面条里了", "煮进面条里了，怪不得嚼不动。"],
						["勒在你脖子上", "不就在你脖子上？……那是皱纹。"],
					],
					smile: "发型也重要",
				},
				{
					ask: "我的跑鞋呢？我得跑着去赶车！",
					replies: [
						["借给乌龟了", "借给乌龟了，它要跟兔子赛跑。"],
						["种在花盆里", "种在花盆里，明年能收一双！"],
						["离家出走了", "它嫌你脚臭，离家出走了。"],
					],
					smile: "早上浇过水",
				},
				{
					ask: "要下雨了！我的雨伞呢？",
					replies: [
						["借给龙王了", "借给龙王了，他怕淋雨。"],
						["挂在画框上", "挂在那幅画上，蝙蝠似的！"],
						["在伞兵那儿", "伞兵昨天跳下来，用了一下。"],
					],
					smile: "画里先下雨",
				},
				{
					ask: "我的公文包呢？里面有大合同！",
					replies: [
						["猫踩着呢", "猫踩着呢，它说它来签。"],
						["在公文包里", "在公文包里！……嗯？"],
						["当枕头了", "我当枕头了，难怪梦见加班。"],
					],
					smile: "猫也签了字",
				},
				{
					ask: "儿子！我今天得送儿子！他人呢？",
					replies: [
						["还没生呢", "儿子？我们什么时候生的？"],
						["在你背上", "在你背上！背了一早上了！"],
						["在充电", "在充电，刚到百分之三十。"],
					],
					smile: "他睡着了",
				},
				{
					ask: "还有一样……我总觉得忘了什么。",
					replies: [
						["忘了带脑子", "脑子！在枕头上放着呢！"],
						["忘了亲我一下", "忘了……亲我一下！"],
						["忘了还我钱", "忘了还我五百块！"],
					],
					smile: "亲完快跑",
				},
				{ ask: "咚咚咚！老婆，我又忘了一样！", replies: [], hint: "地上的焊枪，拖到门上，把门焊死" },
			],
			lines: {
				11: ["nan", "齐了！这回真走啦！"],
				12: ["nan", "不对，我找过了！……算了，不带了！"],
				44: ["nan", "我想起来了……今天星期天，不上班！"],
				45: ["nan", "老婆，我上班去了！"],
				46: ["nv", "那正好！带儿子逛公园去！"],
				47: ["nan", "车都开走了！"],
				48: ["nv", "又来？！今天别想再进这扇门！"],
				49: ["nv", "不开！一开门，他又要找东西！"],
				1002: effect("electric", "8030_weld"),
				1003: effect("knock", "8030_knock"),
				1004: effect("door", "8030_door"),
				1005: effect("thunder", "8030_thunder"),
			},
		}),
	};
});
