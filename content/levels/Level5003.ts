/*
 * Sets up a search in a new tenant's room at dusk: twelve numbered oddities, a tip for each, some
 * spoken lines, and a second cast for the picture afterwards. The function draws its own pictures
 * and poses first, because the scene is put together from them. Eight oddities are placed as they
 * are, while 3, 6, 8 and 11 are wrapped in later, and their tips ask the player to move a curtain,
 * a door, a calendar or the tenant first. A spoken line is tied to its bubble by name, as with
 * nvTalk.
 */
import { Level5003 } from "../../game/subLevelCode5/findCollectLevels";
import {
	breathe,
	hop,
	keeping,
	kneel,
	type Motion,
	open,
	posing,
	shock,
	sleep,
	still,
	talk,
	vanish,
} from "../kit/figures";
import { lit } from "../kit/gradients";
import { icon } from "../kit/icons";
import { room } from "../kit/places";
import { disc, drawing, faint, hang, picture, resized, shape, line as stroke } from "../kit/shapes";
import { crate, curtain, door, windowFrame } from "../kit/things";
import { level, line } from "../level";
import { collectScene, wanted } from "../scene/collectScene";
import { carrying, folk, inDepth, nearest, onBoard } from "../scene/crowd";
import { later, put } from "../scene/findScene";
import { animal, moving, person } from "../scene/people";
import { bubble } from "../scene/stage";
import { group, thing, touchable } from "../scene/thing";
import { words } from "../scene/words";

/**
 * The number given to wanted comes back in the motion keys of whatever covers that thing, so the
 * two must change together. Take 6: the parcel is wanted(6, ...), and the door in front of it has
 * the motion "5003_6". In the same way the curtain has "5003_3", the calendar "5003_8" and the
 * tenant "5003_11". The keys are plain strings, so a renumbered thing would leave its cover with
 * the old key.
 */
export default level(Level5003, () => {
	// What is left once the curtain is aside. It goes in twice, as the end of the opening motion
	// "5003_3" and as the still "5003_3_idle2", so the window looks the same in both. It has the
	// 220 by 250 of the curtained one, because it is shown in the same place; another size would
	// make the frame jump when the curtain opens.
	const bareWindow = windowFrame({ width: 220, height: 250, time: "dusk" });
	// The look the window starts with, under the name "chuanghu". The flying saucer listed after
	// it is placed at x 288, which is 52 to the right of the window's 236 and within half its
	// width of 110. So it belongs inside the frame, and whoever moves the window has to move the
	// saucer by the same amount.
	const curtained = curtain({ width: 220, height: 250 });

	/** Whoever is in there looks out. */
	const parcel = picture(
		"parcel",
		100,
		100,
		() => hang(icon("package", 100), 50, 50) + hang(icon("eyes", 50), 50, 58),
	);

	/** Both arms round what he has taken to bed. */
	const cuddle: Motion = { ...keeping(sleep(), { handL: [34, 76], handR: [34, 64] }), carries: true };

	/** It looks out behind whoever has the kite on her back. */
	const kiteTail = picture(
		"tail of a kite",
		110,
		110,
		() =>
			stroke("M0 10Q50 0 60 44T100 100", "#5b8fd6", 5) +
			[
				[46, 22, "#f0464d"],
				[64, 62, "#ffcf4a"],
				[92, 94, "#f0464d"],
			]
				.map(([x, y, color]) => shape(`M${x} ${y}l-15 -9v18zM${x} ${y}l15 -9v18z`, `${color}`))
				.join(""),
	);

	/** She has only opened a box. */
	const stares = posing(
		{ lean: 12, head: 5, handL: [120, 190], handR: [124, 130] },
		{ face: "shocked", watches: "down right" },
	);
	// One tenant serves two places: the bubble "nvTalk" is given her, and inDepth sets her among
	// the others. Keep it one constant, since a second person made for the bubble would not be the
	// one standing in the room. Her idle pose stares at the open box, and "5003_11" makes her
	// kneel, which clears the view of kite 11 behind her. The tail of the kite comes before her in
	// inDepth, as it has to look out from behind. The tenant in afterwards is another person with
	// the same hair and frock, so a change of dress is needed there too.
	const tenant = person("nv", "woman", { top: "pink", clothes: "frock" }, { idle: stares, "5003_11": kneel })
		.at(-92, -300)
		.scaled(1.26);

	/** He has been in the box all the way, and is glad to meet them. */
	const greeter = picture("alien in a box", 250, 250, () =>
		[
			stroke("M150 214Q216 206 220 120", "#5f9e3f", 20),
			stroke("M220 122L206 92M220 122V84M220 122L236 94", "#5f9e3f", 11),
			shape("M66 250Q64 186 112 184Q160 186 158 250z", "#7cc653"),
			hang(icon("alien", 196), 112, 104),
		].join(""),
	);

	/** The neighbours have been quick. */
	const banner = picture({ name: "banner", staysClear: true }, 430, 120, () =>
		[
			stroke("M8 14Q215 66 422 14", "#8a5635", 6),
			disc(9, 13, 8, "#6b4a2c") + disc(421, 13, 8, "#6b4a2c"),
			shape("M20 20Q215 70 410 20L404 100Q215 150 26 100z", "#d8503f"),
			shape("M20 20Q215 70 410 20L409 34Q215 84 21 34z", "#f08a5c"),
		].join(""),
	);
	/** Its string is one of those below. */
	const balloon = (color: string) =>
		drawing(
			{ name: `balloon without a string ${color}`, flies: true },
			100,
			126,
			() =>
				lit(
					color,
					(fill) =>
						shape("M50 108L38 122H62z", fill) +
						shape("M50 2Q96 4 96 50Q94 90 50 112Q6 90 4 50Q4 4 50 2z", fill),
				) +
				faint(0.6, `<ellipse cx="30" cy="32" rx="8" ry="15" fill="#ffffff" transform="rotate(24 30 32)"/>`),
		);
	/** He holds them all in one hand. */
	const strings = picture("strings", 190, 590, () =>
		stroke("M22 10Q60 300 178 582M90 10Q110 300 178 582M152 10Q166 300 178 582", "#fff3d2", 4),
	);

	/** The hat belongs to the joke. */
	const hatted = picture(
		"cactus with a hat",
		96,
		150,
		() => hang(icon("cactus", 100), 48, 98) + hang(icon("top-hat", 74), 48, 34),
	);

	return {
		row: {
			configId: 5003,
			levelName: "新搬来的邻居",
			title: "新家怪怪的！\n找出12处不对劲",
			time: 120,
			tipType: "E",
		},
		card: { at: [50, 44], width: 660 },
		speech: [
			line(1, "nvTalk", "咦，我背后贴着个风筝？怪不得邻居都在笑！", "woman"),
			line(2, "doorTalk", "您的快递！它一路都在看我……", "man"),
			line(3, "nvTalk", "房东说墙上有点小问题，原来是小老鼠！", "woman"),
			line(4, "nvTalk", "外星人都搬来了，房租能平摊吗？", "woman"),
			line(5, "nvTalk", "画挂歪了，山也跟着歪了。", "woman"),
		],
		...collectScene({
			place: room({ time: "dusk", floor: "#c79a78" }),
			icons: "tex/F",
			afterwards: {
				who: [
					thing("", banner).at(-20, 452).turned(3),
					words("欢迎新邻居", 62, [360, 90], 0xfff3d2).at(-22, 440).turned(3),
					thing("", icon("flying-saucer", 260)).at(38, 196),
					person("tenant", "woman", { top: "pink", clothes: "frock" }, { idle: shock() })
						.at(-210, -230)
						.scaled(1.2),
					animal("alien", "alien", { size: 300 }, { idle: talk() }).at(35, -250),
					person("sleeper", "man-red-hair", { top: "green", holds: icon("fish", 130) }, { idle: sleep() })
						.at(255, -240)
						.scaled(0.9),
					animal("parcel", resized(parcel, 2), { size: 200 }, { idle: hop() }).at(-84, -420),
					animal("mouse", "mouse", { size: 150 }, { idle: breathe() }).at(124, -410),
					thing("", icon("cactus", 150)).at(-290, -325),
					thing("", icon("top-hat", 100)).at(-290, -235),
				],
				lastWord: ["tenant", "怪不得房租这么便宜！", "woman"],
			},
			over: [
				group(
					"talk",
					bubble("nvTalk", 0, -6, { label: "word" }, tenant),
					bubble("doorTalk", -240, 250, { label: "word" }),
				),
			],
			things: [
				thing("banner", banner).at(-150, 448).turned(-3),
				words("欢迎新邻居", 62, [360, 90], 0xfff3d2).at(-152, 436).turned(-3),
				wanted(9, "风景画", "点墙上挂歪的画", "framed-picture", 38, 292, 156, 11),
				touchable(
					moving("chuanghu", curtained, {
						"5003_3": open({ length: 0.8, shows: bareWindow }),
						"5003_3_idle2": still({ shows: bareWindow }),
					}).at(236, 150),
				),
				later(wanted(3, "飞碟", "窗帘往右拉，再点飞碟", "flying-saucer", 288, 256, 92)),
				thing("strings", strings).at(268, 282).scaled(1, 0.84),
				put(balloon("#e8453c"), 196, 466, 96, -6),
				put(balloon("#f2a93c"), 326, 458, 92, 8),
				wanted(2, "灯泡", "点两个气球中间的灯泡", "light-bulb", 262, 496, 104),
				touchable(
					moving("door", door({ width: 190, height: 360 }), {
						"5003_6": open({ shows: door({ width: 190, height: 360, open: true }) }),
					}).at(-250, -130),
				),
				later(wanted(6, "会看人的快递", "点门，再点送来的快递", parcel, -244, -30, 104)),
				// It has gnawed its way through.
				thing(
					"",
					picture({ name: "mouse hole", flat: true }, 110, 100, () =>
						shape("M8 52L22 18L50 24L68 6L90 26L104 54L86 86L54 78L28 94z", "#4a3350"),
					),
				).at(44, 136),
				touchable(
					moving("rili", icon("tear-off-calendar", 130), { "5003_8": vanish({ length: 0.6 }) }).at(44, 78),
				),
				later(wanted(8, "小老鼠", "日历往上掀，再点小老鼠", "mouse-face", 44, 134, 84)),
				onBoard(
					-366,
					-76,
					286,
					76,
					"blue-book",
					wanted(4, "三明治", "点两本书中间的三明治", "sandwich"),
					"green-book",
					wanted(5, "仙人掌", "点戴高帽的仙人掌", hatted),
				),
				later(wanted(11, "风筝", "穿粉裙的姑娘往下拉，再点她背后的风筝", "kite", -182, 196, 140)),
				inDepth(
					folk(
						"man-construction-worker",
						262,
						-270,
						{ clothes: "overalls", top: "blue" },
						posing(
							{ lean: -7, head: -4, handL: [110, 160], handR: [96, 206] },
							{ face: "shocked", watches: "down left", carries: true },
						),
					).scaled(0.98),
					put(kiteTail, -196, -222, 100),
					touchable(tenant),
					[
						thing("seat", crate({ width: 160, height: 84 })).at(-290, -324),
						...carrying(
							folk("man-red-hair", -290, -370, { top: "green", pose: "sits" }, cuddle).scaled(0.7),
							{
								right: wanted(1, "咸鱼", "点睡着的男孩抱着的鱼", "fish", -70, 2, 96),
							},
						),
					],
					[
						thing("box1", crate({ open: true, width: 250, height: 170 })).at(112, -290),
						wanted(12, "外星人", "点纸箱里的外星人", greeter, 122, -110, 250),
					],
					// One of them has bitten marks.
					[
						put("screwdriver", 336, -276, 70, 74),
						put("hammer", 282, -274, 76, 52),
						wanted(10, "胡萝卜", "点工具箱里的胡萝卜", "carrot", 308, -268, 76, 20),
						put("toolbox", 308, -326, 112),
					],
					put("basketball", -96, -352, 78),
					put("soccer-ball", -208, -354, 74),
					wanted(7, "蜜瓜", "点两个球中间的蜜瓜", "melon", -152, -326, 80),
				),
				nearest("wastebasket", "newspaper", "potted-plant", "teddy-bear", "yo-yo"),
			],
		}),
	};
});
