/*
 * Sets the stage for a puzzle in which a woman among zombies is handed odd things to build a
 * ladder up to a helicopter's rope. Pictures and shared options come first, then the returned
 * object puts them to use: things places the figures, and items says what can be taken, how, and
 * what is said about it. Some items are held by a figure, and there the outfit has the item's
 * name, as with bizi, futou and bangdai. Others lie behind something with two looks, which has to
 * be opened or broken first. Class, stage and items meet only through such names.
 */
import { Level4008 } from "../../game/subLevelCode4/Level4008";
import { byHandle } from "../kit/byHandle";
import { combined } from "../kit/combined";
import { breathe, change, cheer, climb, keeping, phone, portrait, posing } from "../kit/figures";
import { icon } from "../kit/icons";
import { onLogs } from "../kit/onLogs";
import { ruins } from "../kit/places";
import {
	box,
	cutTo,
	disc,
	faint,
	hang,
	line,
	markup,
	mix,
	oval,
	picture,
	recolored,
	shape,
	times,
} from "../kit/shapes";
import { effect } from "../kit/sounds";
import { board, brickWall, door, fence, hole, houseWindow, pot, sausages } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { higher } from "../scene/tall";
import { thing } from "../scene/thing";
import { way } from "../scene/way";

/**
 * The same Level4008 goes to level and to itemScene below, and configId repeats its number. A copy
 * of this scene for another level needs all three changed.
 */
export default level(Level4008, () => {
	// Spread into the looks of the three human zombies, so their skin is changed in one place. The
	// monkey is an animal and doesn't use it: he gets his green from a tint of his own.
	const zombie = { skin: "green" } as const;
	/** All that they wanted. */
	const online = cheer({ thing: icon("mobile-phone", 120) });
	// Both looks of the window are built from this, so the frame doesn't jump when the pane
	// breaks. Only the whole one has sausages drawn behind it; in the broken one the item
	// xiangchang, placed at nearly the same spot, takes over.
	const glass = { width: 190, height: 170, time: "dusk", color: "#c9a0a0" } as const;
	// Shared by the closed and the open door, which keeps the two looks the same size. The old man
	// who owns the nose is placed near it and starts hidden.
	const shut = { width: 160, height: 290, color: "#8a6b7a" };
	/** As green as all of him. */
	const nose = picture("green nose", 92, 92, () =>
		recolored(markup(icon("nose", 92)), (own) => mix(own, "#4f8a35", 0.75)),
	);
	// A tall and nearly empty picture: the nose is centred at 70 of 140 across and at 266 of 330
	// down, which leaves about 218 above it free. It is handed over as a hat, and the free part is
	// what sets the nose so far below the picture's top.
	const wornNose = picture("worn nose", 140, 330, () => hang(nose, 70, 266, 1.05));
	/** He looks for the ladder, which is too short. */
	const helicopter = picture("helicopter with its pilot", 330, 330, () =>
		[
			hang(icon("helicopter", 330), 165, 165),
			cutTo(46, 112, 74, 78, hang(portrait("man-pilot", 88), 38, 44)),
			// The frame of his window is before him.
			line("M24 192Q70 198 126 190", "#3f8fd0", 8),
			faint(0.4, line("M52 176L78 126M66 180L90 134", "#ffffff", 6)),
		].join(""),
	);
	// The rungs are drawn after the ropes and lie over them. They are 36 apart, and their ends
	// follow the sway of the ropes, so a change to the curves means new ends for the rungs.
	const rope = picture({ name: "rope ladder", tells: true }, 60, 150, () =>
		[
			line("M12 4Q8 70 14 146M48 4Q52 70 46 146", "#b98a4e", 6),
			line("M11 30H49M10 66H50M12 102H48", "#e2b878", 7),
		].join(""),
	);
	// Every measure is a share of the size, stroke widths included, so the staff keeps its
	// proportions. The monkey holds it at 150 and the item shows it at 110; the size in the name
	// tells the two pictures apart.
	const staff = (size: number) =>
		picture(`staff ${size}`, size, size, () => {
			// The stroke runs from the lower left to the upper right. At 150 it goes from (15,
			// 135) to (135, 15).
			const end = size * 0.9;
			// The same margin at both ends, a tenth of the size, which keeps the diagonal in the
			// middle.
			const start = size - end;
			// How much gold is left at each end, measured along x and y: 24 at size 150.
			const tip = size * 0.16;
			// Gold goes down first at full length, then red with the same width but shorter, here
			// from (39, 111) to (111, 39). The other way round the gold would cover the red
			// altogether.
			return (
				line(`M${start} ${end}L${end} ${start}`, "#f5b730", size * 0.13) +
				line(`M${start + tip} ${end - tip}L${end - tip} ${start + tip}`, "#d8323c", size * 0.13)
			);
		});
	/** A roll that has begun to come undone. */
	const bandage = picture(
		"bandage",
		100,
		96,
		() =>
			shape("M44 58L96 76L92 94L34 76z", "#f4efe4") +
			line("M50 70L84 82", "#d9d0be", 3) +
			box(10, 14, 66, 62, "#fffaf0", 12) +
			line("M64 20V70M56 18V72", "#e4dccb", 3) +
			oval(18, 45, 14, 31, "#efe7d6") +
			oval(18, 45, 8, 18, "#d9d0be") +
			oval(18, 45, 3, 8, "#a89c86") +
			line("M44 34V56M33 45H55", "#e23b3b", 8),
	);
	/** What the monkey king wears round his head. */
	const band = picture(
		"golden band",
		80,
		44,
		() => line("M6 34Q40 16 74 34", "#f5b730", 9) + line("M40 24Q28 12 34 6M40 24Q52 12 46 6", "#f5b730", 6),
	);
	// The buckle is a full yellow box with a smaller one on top in the strap's own brown. That one
	// has the strap's top and height too, 34 and 24, so it looks like an opening. The pin is drawn
	// last, across it. The holes sit at x 62, 71 and 80, clear of the buckle, which ends at 54.
	const belt = picture(
		"belt",
		92,
		92,
		() =>
			box(2, 34, 88, 24, "#8a5230", 8) +
			times(3, (i) => disc(62 + i * 9, 46, 2.5, "#4a2c18")) +
			box(20, 26, 34, 40, "#f5b730", 7) +
			box(28, 34, 18, 24, "#8a5230", 2) +
			box(26, 43, 20, 6, "#ffe08a", 2),
	);
	/** What the monkey has for a staff until he can do better. */
	const thinStick = picture(
		"thin stick",
		120,
		44,
		() => line("M6 30Q60 16 114 20M76 19L92 6", "#7a4a2e", 8) + line("M8 28Q60 14 112 18", "#c98f52", 4),
	);
	// The look of langan, the piece that is given away. The fence it comes from is a thing of its
	// own on the stage, langanRect, and has its own entries in items.
	const plank = picture(
		"short plank",
		92,
		92,
		() =>
			box(2, 32, 88, 28, "#c98752", 4) +
			line("M12 42H50M40 51H80", "#a9673c", 4) +
			disc(10, 46, 4, "#6b5450") +
			disc(82, 46, 4, "#6b5450"),
	);

	// The stems start close together, 3 apart from x 42 to 57, and fan out to caps 14 apart from
	// 14 to 84. The remainder of i by 2 sets every other one 8 lower, with stem and cap moved
	// alike. The box comes after them to hide the loose lower ends.
	const enoki = picture(
		"enoki",
		100,
		100,
		() =>
			[14, 28, 42, 56, 70, 84]
				.map(
					(x, i) =>
						line(`M${42 + i * 3} 92Q${x} 60 ${x} ${24 + (i % 2) * 8}`, "#fbf3dc", 7) +
						disc(x, 22 + (i % 2) * 8, 8, "#fff9ea") +
						disc(x - 2, 20 + (i % 2) * 8, 3, "#ffffff"),
				)
				.join("") + box(34, 82, 32, 14, "#e6d3a4", 5),
	);
	// Two boxes of the same width, the darker one 10 lower: the strip of it that stays uncovered
	// is the thickness of the cake.
	const riceCake = picture(
		"rice cake",
		110,
		80,
		() => box(8, 24, 94, 46, "#f3ead8", 12) + box(8, 14, 94, 44, "#fffaf0", 12) + disc(55, 36, 9, "#e5484d"),
	);

	// A plain text in says goes with the speaker, girl, while a list of pairs names somebody else,
	// as for bangdai and bizi. A key such as "futou>door" joins a tool to what it is used on, and
	// the right half has to match a name on the stage. The numbers in lines stand out of order,
	// which does no harm: JavaScript lists whole-number keys in rising order anyway.
	return {
		row: {
			configId: 4008,
			levelName: "僵尸围城",
			title: "僵尸把她围住了！他们想要什么？\n先搭梯子再说",
			time: 150,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		...itemScene(Level4008, {
			place: ruins({ only: [] }),
			// twoLooks gets the look at the start first, then the later one: whole and broken,
			// shut and open, with and without a lid. The 14 given to way equals the number of
			// items with a hint; xigun2 has none, since it breaks. The rope and the helicopter are
			// both raised by the same 70 and must keep sharing it, or they would come apart.
			things: () => [
				thing("", brickWall({ width: 260, height: 560, color: "#b98a86" })).at(-270, 140),
				thing("", brickWall({ width: 270, height: 480, color: "#a98a9a" })).at(255, 100),
				higher(thing("rope", rope).at(50, 306), 70),
				higher(thing("helicopter", helicopter).at(84, 455).inSight(), 70),
				twoLooks(
					"boli",
					houseWindow({ ...glass, behind: "sausages" }),
					combined(houseWindow(glass), [
						hole({ width: 150, height: 124, broken: true, color: "#d9f0fa" }),
						0,
						6,
					]),
				).at(-270, 250),
				twoLooks("door", door(shut), door({ ...shut, open: true })).at(235, 15),
				person(
					"ss_bizi",
					"old-man",
					{ ...zombie, clothes: "suit", top: "grey" },
					{ online },
					{ bizi: { hat: wornNose } },
				)
					.at(262, -130)
					.scaled(0.64)
					.hidden(),
				thing("", board({ width: 230 })).at(-270, 62),
				thing("langanRect", fence({ width: 200, height: 84, style: "rail" })).at(-270, 114),
				way(14, [182, -250], [-8, 31]),
				person(
					"ss_futou",
					"man-bald",
					{ ...zombie, clothes: "overalls", top: "brown" },
					{
						idle: posing(
							{ handL: [70, 70], handR: [142, 128], lean: -13, head: -4, legR: 16 },
							{ looks: "right", mouth: "grin" },
						),
						online,
					},
					{ futou: { holds: icon("axe", 190) } },
				)
					.at(-152, -270)
					.scaled(1.02),
				person(
					"ss_bangdai",
					"woman-curly-hair",
					{ ...zombie, clothes: "frock", top: "purple" },
					{
						idle: posing(
							{ handL: [58, 104], handR: [134, 84], lean: -13, head: -5, legR: 16 },
							{ looks: "right", mouth: "talk" },
						),
						online: breathe({ face: "happy", thing: icon("mobile-phone", 120) }),
					},
					{ bangdai: { holds: byHandle(bandage, -0.3, 0.3, -50), holdsIn: "left" } },
				)
					.at(-290, -352)
					.scaled(0.92),
				animal(
					"ss_hou",
					"monkey",
					{ size: 160, head: -0.19 },
					{
						idle: posing({ lean: -5 }, { watches: "left", face: "fearful" }),
						"has a stick": posing({ lean: -5 }, { watches: "left", face: "fearful", thing: thinStick }),
						"4008_3": change,
						armed: breathe({ thing: staff(150) }),
					},
					{ band: { hat: band } },
				)
					.at(-290, 418)
					.tinted("#b6f08a")
					// She climbs up on the other side: what he holds stays in view.
					.mirrored(),
				animal("e", "goose", { size: 140 }).at(226, -410),
				thing("", onLogs(icon("fire", 96))).at(322, -360),
				twoLooks("guo", pot({ width: 130, height: 100, lid: true }), pot({ width: 130, height: 100 })).at(
					322,
					-280,
				),
				person(
					"girl",
					"woman",
					{ clothes: "shirt", top: "yellow" },
					{
						idle: posing(
							{ handL: [100, 206], handR: [96, 216], lean: -7, head: -6, legL: 10, legR: -10 },
							{ looks: "left", face: "fearful" },
						),
						climb,
						"4008_18": keeping(phone(), { legL: 10, legR: -10 }),
					},
				)
					.at(200, -262)
					.scaled(0.96),
			],
			tray: { columns: 7, cell: 92 },
			// The ladder has to reach the rope: a rung may be brought to either end.
			onto: ["girl", "rope", "helicopter"],
			speaker: "girl",
			items: {
				hou2_bang2: {
					look: staff(110),
					hint: "按住猴子别松手，变出的金箍棒给黄衣女孩",
					says: "猴哥的金箍棒！说长就长！",
				},
				jinzhengu: {
					look: enoki,
					hint: "白色金针菇给黄衣女孩，搭梯子",
					says: "金针菇！……明天见，后天也见。",
				},
				dog: { look: "poodle", hint: "白色卷毛狗给黄衣女孩，它很稳", says: "狗狗，坐！……真乖，我踩了啊。" },
				huanggua: { look: "cucumber", hint: "黄瓜给黄衣女孩，搭梯子", says: "黄瓜，僵尸看了都说绿。" },
				bangdai: {
					look: bandage,
					hint: "紫裙僵尸手里的绷带，拖给黄衣女孩",
					says: [["ss_bangdai", "贴梯子上……结……实……"]],
				},
				xiangchang: {
					look: sausages(),
					at: [-270, 245],
					hint: "光头的斧头拖到左边窗户，里面的香肠给黄衣女孩",
					says: "香肠！怎么没人抢吃的？奇怪。",
				},
				gutou: { look: "bone", hint: "骨头给黄衣女孩，别问是谁的", says: "骨头！……是谁的？别告诉我。" },
				xianrenzhang: {
					look: "cactus",
					hint: "仙人掌给黄衣女孩，爬得更快",
					says: "仙人掌！哎哟哎哟，爬得更快了！",
				},
				she2: { look: "snake", hint: "绿蛇给黄衣女孩，它会打结", says: "蛇自己打了个蝴蝶结。" },
				yaodai: { look: belt, hint: "棕色腰带给黄衣女孩，绑梯子", says: "腰带一捆，梯子不晃了。" },
				bizi: {
					look: "nose",
					hint: "光头的斧头拖到右边的门，门里僵尸的鼻子给黄衣女孩",
					says: [["ss_bizi", "我的鼻子……借你，记得还……"]],
				},
				niangao: {
					look: riceCake,
					at: [322, -250],
					hint: "点开锅盖，锅里的年糕给黄衣女孩",
					says: "年糕！粘住鞋底，不怕掉。",
				},
				langan: {
					look: plank,
					at: [-270, 90],
					hint: "光头的斧头拖到窗下的木栏杆，掉下的那根给黄衣女孩",
					says: "栏杆横过来，就是台阶。",
				},
				e: {
					by: "left",
					worn: icon("feather", 92),
					hint: "按住鹅，往左一划",
					says: "鹅吓跑了，掉下一根硬毛！",
				},
				xigun2: { look: thinStick, says: "细棍当梯子？一踩就断！……断了。" },
				"futou>boli": { look: "axe" },
				"futou>door": {},
				"futou>langanRect": {},
				"futou>way": {},
				langanRect: { by: "tap" },
				guo: { by: "tap" },
				ss_bizi: { by: "tap" },
				ss_hou: { by: "hold", says: "猴哥！……哦，是他表弟，也行。" },
			},
			voices: { girl: "woman", ss_futou: "monster", ss_bangdai: "ghost", ss_bizi: "monster", ss_hou: "boy" },
			lines: {
				1: ["girl", "别过来！我……我不好吃！"],
				10: ["ss_futou", "别走……帮我……砍一刀……"],
				19: ["girl", "……手机上点一下？早说呀！"],
				24: ["girl", "斧头不能踩！谁家关着，就敲谁家。"],
				25: ["girl", "栏杆钉死了，手拔不下来！"],
				20: effect("hit", "4008_axe"),
				22: ["ss_bizi", "老夫的鼻子……被你……敲松了……"],
				23: ["ss_hou", "表哥的棍子，谁用都长！"],
				21: ["ss_hou", "别戳！按住我不放，我会变！"],
				27: ["ss_hou", "戳一下哪够？变身要花时间的！"],
				26: ["ss_hou", "别戳！我会七十二变！……会一变。"],
			},
		}),
	};
});
